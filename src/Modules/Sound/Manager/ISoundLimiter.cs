namespace Modules.Sound;

/// Makes room before a sound begins.
public interface ISoundLimiter
{
    void CheckDictionaryLimit(string key, List<IAudioSourceWrapper> soundsByType);
    void CheckSoundLimit();
}
