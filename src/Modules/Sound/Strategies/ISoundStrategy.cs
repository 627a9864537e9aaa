namespace Modules.Sound;

/// A way of playing what a command asks for; null when there is nothing to play.
public interface ISoundStrategy
{
    IAudioSourceWrapper? PlaySound(SoundStrategyCommand command);
    IAudioSourceWrapper? PlaySoundWithFade(SoundStrategyCommand command);
    void StopSoundWithFade(IAudioSourceWrapper? wrapper, float duration, Action? callbackSoundFinishFadeOut);
}
