using System.Numerics;
using Brakkel.Engine;

namespace Modules.Sound;

/// The whole sound module. What plays nothing answers null. A finish callback comes when a sound has ended, was stopped or had to give way.
public interface ISoundManager
{
    bool IsSoundEnabled { get; set; }
    bool IsMusicEnabled { get; set; }
    bool IsMutedGlobally { set; }

    void AddDictionary(InterchangeableSoundConfigsHolder? configHolder);
    void RemoveDictionary(InterchangeableSoundConfigsHolder? configHolder);

    void AddSound(string key, ISoundConfig soundConfig, bool replaceIfExists);
    void AddSound(string key, SoundClip soundClip, int? limiter, bool replaceIfExists);
    /// Adds it only where the key is still free.
    IAudioSourceWrapper? AddSoundAndPlay(string key, SoundClip soundClip, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? AddSoundAndPlay(string key, ISoundConfig soundConfig, Action<IAudioSourceWrapper>? finishPlayCallback);
    bool ContainsSound(string key);

    IAudioSourceWrapper? Play(string key, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? Play(SoundClip soundClip, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? Play(ISoundConfig soundConfig, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback);

    /// Rises from silence to the volume, within so many seconds.
    IAudioSourceWrapper? PlayWithFade(string key, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? PlayWithFade(SoundClip soundClip, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback);
    IAudioSourceWrapper? PlayWithFade(ISoundConfig soundConfig, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback);

    void Pause(IAudioSourceWrapper wrapper, string? reason);
    void PauseAll(string? reason);
    void Unpause(IAudioSourceWrapper wrapper, string? reason);
    void UnpauseAll(string? reason);
    void Mute(IAudioSourceWrapper wrapper, string? reason);
    void MuteAll(string? reason);
    void Unmute(IAudioSourceWrapper wrapper, string? reason);
    void UnmuteAll(string? reason);

    bool Stop(IAudioSourceWrapper wrapper);
    void StopWithFade(IAudioSourceWrapper? wrapper, float duration, Action? callbackSoundFinishFadeOut);
    void StopAll();

    void SetMuted(IAudioSourceWrapper wrapper, bool isMuted, string? reason);
    void SetMutedAll(bool isMuted, string? reason);
    /// Of effects; music keeps its own switch.
    void ToggleSoundAvailability(bool isEnabled);
    void SetBlocked(bool isBlocked, string? reason);
}
