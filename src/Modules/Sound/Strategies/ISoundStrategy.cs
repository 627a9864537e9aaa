namespace Modules.Sound;

/// <summary>A way of playing the sound that a command describes. The methods return null if there is nothing to play.</summary>
public interface ISoundStrategy
{
    IAudioSourceWrapper? PlaySound(SoundStrategyCommand command);
    IAudioSourceWrapper? PlaySoundWithFade(SoundStrategyCommand command);
    void StopSoundWithFade(IAudioSourceWrapper? wrapper, float duration, Action? callbackSoundFinishFadeOut);
}
