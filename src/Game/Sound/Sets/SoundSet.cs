namespace Brakkel.Sound;

/// Sounds for the same occasion. After a sound its group rests for a while.
public class SoundSet
{
    string name = "";
    /// Seconds.
    float groupsCooldown;
    List<SoundGroup> groups = [];
    readonly List<SoundGroup> result = [];

    public string Name => name;
    public float GroupsCooldown => groupsCooldown;

    /// The list is overwritten by the next call.
    public IReadOnlyList<SoundGroup> GetAvailableSoundGroups(List<SoundGroup> exeptedGroups)
    {
        result.Clear();
        foreach (var group in groups)
            if (!exeptedGroups.Contains(group))
                result.Add(group);
        return result;
    }
}
