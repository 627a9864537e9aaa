namespace Brakkel.Sound;

/// <summary>Sounds for one occasion, in groups. When a sound has been played, its group pauses for a while.</summary>
public class SoundSet
{
    string name = "";
    /// <summary>In seconds.</summary>
    float groupsCooldown;
    List<SoundGroup> groups = [];
    readonly List<SoundGroup> result = [];

    public string Name => name;
    public float GroupsCooldown => groupsCooldown;

    /// <summary>Returns all groups except the given ones. The list is overwritten by the next call.</summary>
    public IReadOnlyList<SoundGroup> GetAvailableSoundGroups(List<SoundGroup> exeptedGroups)
    {
        result.Clear();
        foreach (var group in groups)
            if (!exeptedGroups.Contains(group))
                result.Add(group);
        return result;
    }
}
