using System.Numerics;

namespace Brakkel.Engine;

/// <summary>The current differences between interface elements and their design. It lists only the properties that clips have animated.</summary>
sealed class ElementPose : IPose
{
    public struct Change
    {
        public string Element;
        public ElementPart Part;
        public Vector3 Value;
        /// <summary>Whether a playing clip sets this value; otherwise the element is as designed.</summary>
        public bool IsMoved;
    }

    Change[] changes = [];

    public ReadOnlySpan<Change> Changes => changes;

    static Vector3 Still(ElementPart part) => part is ElementPart.Place or ElementPart.Turn ? Vector3.Zero : Vector3.One;

    public void Move(string element, ElementPart part, Vector3 value, float weight)
    {
        ref var change = ref Find(element, part);
        change.Value = Vector3.Lerp(change.Value, value, weight);
        change.IsMoved = true;
    }

    ref Change Find(string element, ElementPart part)
    {
        for (int i = 0; i < changes.Length; i++)
            if (changes[i].Part == part && changes[i].Element == element)
                return ref changes[i];
        changes = [.. changes, new() { Element = element, Part = part, Value = Still(part) }];
        return ref changes[^1];
    }

    public void Rest()
    {
        foreach (ref var change in changes.AsSpan())
            (change.Value, change.IsMoved) = (Still(change.Part), false);
    }

    public void Mix(IPose other, float share)
    {
        // Each pose lists only what its own clips have animated. What one of them lacks is as designed there, and must be blended too.
        var theirPose = (ElementPose)other;
        foreach (ref readonly var own in Changes)
            theirPose.Find(own.Element, own.Part);
        foreach (ref readonly var theirs in theirPose.Changes)
        {
            ref var own = ref Find(theirs.Element, theirs.Part);
            own.Value = Vector3.Lerp(own.Value, theirs.Value, share);
            own.IsMoved |= theirs.IsMoved;
        }
    }

    public IPose Another() => new ElementPose();
}
