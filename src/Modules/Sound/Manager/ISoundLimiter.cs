namespace Modules.Sound;

/// <summary>Stops another sound before a new one begins if too many are playing.</summary>
public interface ISoundLimiter
{
    void CheckDictionaryLimit(string key, List<IAudioSourceWrapper> soundsByType);
    void CheckSoundLimit();
}
