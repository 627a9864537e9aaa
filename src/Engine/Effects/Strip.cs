using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A straight strip that extends ahead of its object, for example to show where an enemy will charge.</summary>
public sealed class Strip : Streak
{
    readonly Vector3[] ends = new Vector3[2];

    /// <summary>The length in units. Nothing is drawn when it is 0.</summary>
    public float Length { get; set; }

    internal override ReadOnlySpan<Vector3> Way
    {
        get
        {
            if (Length <= 0)
                return default;
            (ends[0], ends[1]) = (Transform.Position, Transform.Position + Transform.Forward * Length);
            return ends;
        }
    }
}
