namespace Brakkel.Engine;

/// A flat figure of pictures that hang on each other. It plays clips (`content/Clips/interface`) one after the other, as it is told;
/// who wants rules for that takes an <see cref="Animator"/>.
/// Its bones are the objects below it, by their names. A bone whose children are pictures of one place is a slot, and shows one of them.
public sealed class Skeleton : Component
{
    ElementMotion motion = null!;

    /// The same figure in other clothes.
    public List<SkeletonSkin> Skins { get; } = [];

    /// What it plays; null before it has been created.
    public SkeletonState? State { get; private set; }

    public static bool HasAnimation(string name) => name.Length > 0 && ElementClip.Load(name) is not null;

    /// Seconds; 0 for an animation that it does not have.
    public static float LengthOf(string name) => name.Length == 0 ? 0 : ElementClip.Load(name)?.Length ?? 0;

    protected internal override void WhenCreated() => Initialize();

    /// Begins afresh: nothing plays, and who listened to the former state hears no more.
    public void Initialize()
    {
        if (State is not null)
            Refresh();
        (motion, State) = (new(Transform), new());
    }

    /// Ends everything and stands as it was designed.
    public void Refresh()
    {
        State?.ClearTracks();
        Advance(0);
    }

    public Transform? FindBone(string name) => name == "." ? Transform : ElementMotion.Below(Transform, name);

    /// False where the slot has no such picture.
    public bool Attach(string slot, string attachment)
    {
        if (FindBone(slot) is not { } place || place.FindChild(attachment) is not { } shown)
            return false;
        foreach (var child in place.Children)
            child.SceneObject.IsActive = child == shown;
        return true;
    }

    /// Like animators: what belongs to the interface moves in real time.
    protected internal override void WhenUpdated() => Advance(Transform is RectTransform ? Math.Min(Clock.RealDelta, Clock.LongestFrame) : Clock.Delta);

    void Advance(float seconds)
    {
        if (State is null)
            return;
        State.Advance(seconds);
        motion.Pose.Rest();
        State.Write(motion.Pose);
        motion.Apply();
    }
}
