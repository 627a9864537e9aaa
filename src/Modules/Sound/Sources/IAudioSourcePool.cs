namespace Modules.Sound;

public interface IAudioSourcePool
{
    IAudioSourceWrapper GetAudioSource();
    void DisposeSource(IAudioSourceWrapper audioSourceWrapper);
}
