using System.Numerics;
using Brakkel.Engine;

namespace Modules.Sound;

/// <summary>Plays sounds that are specified by a key, a clip or a configuration.</summary>
public interface ISoundStrategyWrapper
{
    IAudioSourceWrapper? PlaySound(string key, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? PlaySound(SoundClip audioClip, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? PlaySound(ISoundConfig soundConfig, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? PlaySoundWithFade(string key, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? PlaySoundWithFade(SoundClip audioClip, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? PlaySoundWithFade(ISoundConfig soundConfig, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback);
    void StopSoundWithFade(IAudioSourceWrapper? wrapper, float duration, Action? callbackSoundFinishFadeOut);
}
