namespace Brakkel.Engine;

/// What a skeleton plays. Each track plays one animation after the other; later tracks lie on top of earlier ones.
public sealed class SkeletonState
{
    /// Of each track the one that plays, and behind it those that wait.
    readonly List<List<SkeletonEntry>> tracks = [];

    /// An event of a clip.
    public event Action<ClipEvent>? Happened;

    /// Plays it at once; what the track played or was to play is over.
    public SkeletonEntry SetAnimation(int track, string name, bool loops)
    {
        Clear(track);
        return AddAnimation(track, name, loops, 0);
    }

    /// Plays it when the one before has played for so many seconds; with 0, when it has ended.
    public SkeletonEntry AddAnimation(int track, string name, bool loops, float delay)
    {
        var entry = new SkeletonEntry(ElementClip.Load(name) ?? throw new ArgumentException($"There is no animation '{name}'.", nameof(name)), loops, delay);
        while (tracks.Count <= track)
            tracks.Add([]);
        tracks[track].Add(entry);
        return entry;
    }

    public void ClearTracks()
    {
        for (int i = 0; i < tracks.Count; i++)
            Clear(i);
    }

    void Clear(int track)
    {
        if (track >= tracks.Count || tracks[track].Count == 0)
            return;
        var playing = tracks[track][0];
        tracks[track].Clear();
        playing.TellEnded();
    }

    internal void Advance(float seconds)
    {
        for (int i = 0; i < tracks.Count; i++)
            Advance(tracks[i], seconds);
    }

    /// Whoever hears of it may tell the track something else.
    void Advance(List<SkeletonEntry> track, float seconds)
    {
        while (track.Count > 0)
        {
            var playing = track[0];
            playing.Advance(seconds, Happened);
            if (track.Count < 2 || track[0] != playing || playing.Time < track[1].StartsAfter(playing))
                return;
            seconds = playing.Time - track[1].StartsAfter(playing);
            track.RemoveAt(0);
            playing.TellEnded();
        }
    }

    internal void Write(IPose pose)
    {
        foreach (var track in tracks)
            if (track.Count > 0)
                track[0].Write(pose);
    }
}
