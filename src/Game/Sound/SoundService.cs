using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Sound;

/// Silence, until the sounds are wired.
public sealed class SoundService : ISoundService
{
    public bool IsDefaultListenerSet => false;
    public bool IsSoundEnabled { get; set; } = true;
    public bool IsMusicEnabled { get; set; } = true;

    public IAudioSourceWrapper? PlaySound(string? name, Vector3 position, bool showErrorIfNameIsNullOrEmpty) => null;
    public IAudioSourceWrapper? PlaySoundFromSoundSet(string? soundSetName, Vector3 position, bool showErrorIfNameIsNullOrEmpty) => null;
    public IAudioSourceWrapper? PlayMusic(string name) => null;
    public IAudioSourceWrapper? PlayContinuousSound(object owner, string soundName, Transform parent) => null;
    public void StopContinuousSoundByOwner(object owner) { }
    public void StopMusic() { }
    public void SetCurrentAudioListener(SoundListener listener) { }
    public void ResetCurrentAudioListenerToDefault() { }
}
