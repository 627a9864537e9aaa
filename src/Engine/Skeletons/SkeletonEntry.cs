namespace Brakkel.Engine;

/// <summary>An animation on a track of a skeleton.</summary>
public sealed class SkeletonEntry
{
    readonly IClip clip;
    readonly bool loops;
    readonly float delay;

    internal SkeletonEntry(IClip clip, bool loops, float delay) => (this.clip, this.loops, this.delay) = (clip, loops, delay);

    public string Animation => clip.Name;
    /// <summary>The time in seconds since the animation began, including all repetitions.</summary>
    public float Time { get; private set; }

    /// <summary>Raised when the animation has been played to its end. If it loops, this is raised once per repetition.</summary>
    public event Action<SkeletonEntry>? Completed;
    /// <summary>Raised when another animation replaces this one, or when the track is cleared.</summary>
    public event Action<SkeletonEntry>? Ended;

    internal float StartsAfter(SkeletonEntry former) => delay > 0 ? delay : former.clip.Length;

    internal void TellEnded() => Ended?.Invoke(this);

    internal void Advance(float seconds, Action<ClipEvent>? happened)
    {
        float from = Time, length = clip.Length;
        Time += seconds;
        int first = loops ? (int)(from / length) : 0, last = loops ? (int)(Time / length) : 0;
        for (int pass = first; pass <= last; pass++)
            for (int i = 0; i < clip.Events.Count; i++)
                if (pass * length + clip.Events[i].At is var at && at >= from && at < Time)
                    happened?.Invoke(clip.Events[i]);
        if (loops ? last > first : from < length && Time >= length)
            Completed?.Invoke(this);
    }

    internal void Write(IPose pose) => clip.Apply(loops ? Time % clip.Length : Math.Min(Time, clip.Length * 0.9999f), pose);
}
