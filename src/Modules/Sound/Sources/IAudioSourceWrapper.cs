using System.Numerics;
using Brakkel.Engine;

namespace Modules.Sound;

/// A sound that plays. Several may mute or pause it, each for a reason.
public interface IAudioSourceWrapper
{
    bool IsValid { get; }
    bool IsDone { get; }
    Action<IAudioSourceWrapper>? FinishPlayCallback { get; }
    SoundSource Source { get; }
    float Time { get; }
    bool IsMuted { get; set; }
    float Volume { get; set; }
    /// To make room for others.
    bool CanBeStoppedAutomatically { get; set; }
    bool Loop { get; set; }
    SoundType TypeOfSound { get; set; }
    bool IsObjectActive { get; }
    bool IsPlaying { get; }

    void ResetValues();
    Task Initialize(ISoundConfig config, Vector3 position, Action<IAudioSourceWrapper>? onCompleteInitialization, Action<IAudioSourceWrapper>? finishCallback);
    void Play();
    void Pause(string? reason);
    void Unpause(string? reason);
    void Mute(string? reason);
    void Unmute(string? reason);
    void CustomUpdate(float deltaTime);
    void SetSceneObjectState(bool value);

    /// Grows with every sound it plays. Whoever keeps it for later compares, and knows whether it is still his.
    int Use { get; }
}
