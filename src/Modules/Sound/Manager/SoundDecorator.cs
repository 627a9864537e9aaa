using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Sound;

/// <summary>Provides the sound module as a service, with settings that designers can change. Started by the start-up queue.</summary>
[InitQueueService(21, typeof(ISoundManager))]
public sealed class SoundDecorator : SingletonComponent<SoundDecorator>, ISoundManager, IInitializableService
{
    [Bound] AudioSourceWrapper? sourceWrapperTemplate;
    /// <summary>The number of sounds that may play at the same time; a new one replaces the latest.</summary>
    int maxSoundsCount = 10;
    /// <summary>Whether missing sounds are ignored. Otherwise, playing one throws.</summary>
    bool silenceNoSoundExceptions = true;
    SoundManager soundManager = null!;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        soundManager = new(sourceWrapperTemplate, maxSoundsCount, silenceNoSoundExceptions);
    }

    public void InitializeService(IServiceContainer container, Action onCompleteCallback, Action<IInitializableService, InitializationStatus> onErrorCallback) =>
        soundManager.InitializeService(container, onCompleteCallback, onErrorCallback);

    public bool IsSoundEnabled { get => soundManager.IsSoundEnabled; set => soundManager.IsSoundEnabled = value; }
    public bool IsMusicEnabled { get => soundManager.IsMusicEnabled; set => soundManager.IsMusicEnabled = value; }
    public bool IsMutedGlobally { set => soundManager.IsMutedGlobally = value; }

    public void AddDictionary(InterchangeableSoundConfigsHolder? configHolder) => soundManager.AddDictionary(configHolder);
    public void RemoveDictionary(InterchangeableSoundConfigsHolder? configHolder) => soundManager.RemoveDictionary(configHolder);
    public void AddSound(string key, ISoundConfig soundConfig, bool replaceIfExists) => soundManager.AddSound(key, soundConfig, replaceIfExists);
    public void AddSound(string key, SoundClip soundClip, int? limiter, bool replaceIfExists) =>
        soundManager.AddSound(key, soundClip, limiter, replaceIfExists);
    public IAudioSourceWrapper? AddSoundAndPlay(string key, SoundClip soundClip, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.AddSoundAndPlay(key, soundClip, finishPlayCallback);
    public IAudioSourceWrapper? AddSoundAndPlay(string key, ISoundConfig soundConfig, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.AddSoundAndPlay(key, soundConfig, finishPlayCallback);
    public bool ContainsSound(string key) => soundManager.ContainsSound(key);
    public IAudioSourceWrapper? Play(string key, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.Play(key, position, finishPlayCallback);
    public IAudioSourceWrapper? Play(SoundClip soundClip, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.Play(soundClip, position, finishPlayCallback);
    public IAudioSourceWrapper? Play(ISoundConfig soundConfig, Vector3 position, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.Play(soundConfig, position, finishPlayCallback);
    public IAudioSourceWrapper? PlayWithFade(string key, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.PlayWithFade(key, targetVolume, duration, finishPlayCallback);
    public IAudioSourceWrapper? PlayWithFade(SoundClip soundClip, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.PlayWithFade(soundClip, targetVolume, duration, finishPlayCallback);
    public IAudioSourceWrapper? PlayWithFade(ISoundConfig soundConfig, float targetVolume, float duration, Action<IAudioSourceWrapper>? finishPlayCallback) =>
        soundManager.PlayWithFade(soundConfig, targetVolume, duration, finishPlayCallback);
    public void Pause(IAudioSourceWrapper wrapper, string? reason) => soundManager.Pause(wrapper, reason);
    public void PauseAll(string? reason) => soundManager.PauseAll(reason);
    public void Unpause(IAudioSourceWrapper wrapper, string? reason) => soundManager.Unpause(wrapper, reason);
    public void UnpauseAll(string? reason) => soundManager.UnpauseAll(reason);
    public void Mute(IAudioSourceWrapper wrapper, string? reason) => soundManager.Mute(wrapper, reason);
    public void MuteAll(string? reason) => soundManager.MuteAll(reason);
    public void Unmute(IAudioSourceWrapper wrapper, string? reason) => soundManager.Unmute(wrapper, reason);
    public void UnmuteAll(string? reason) => soundManager.UnmuteAll(reason);
    public bool Stop(IAudioSourceWrapper wrapper) => soundManager.Stop(wrapper);
    public void StopWithFade(IAudioSourceWrapper? wrapper, float duration, Action? callbackSoundFinishFadeOut) =>
        soundManager.StopWithFade(wrapper, duration, callbackSoundFinishFadeOut);
    public void StopAll() => soundManager.StopAll();
    public void SetMuted(IAudioSourceWrapper wrapper, bool isMuted, string? reason) => soundManager.SetMuted(wrapper, isMuted, reason);
    public void SetMutedAll(bool isMuted, string? reason) => soundManager.SetMutedAll(isMuted, reason);
    public void ToggleSoundAvailability(bool isEnabled) => soundManager.ToggleSoundAvailability(isEnabled);
    public void SetBlocked(bool isBlocked, string? reason) => soundManager.SetBlocked(isBlocked, reason);
}
