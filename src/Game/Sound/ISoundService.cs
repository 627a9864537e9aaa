using System.Numerics;
using Brakkel.Engine;
using Modules.Sound;

namespace Brakkel.Sound;

/// The game's one entry for sounds and music. They are named as content names them.
public interface ISoundService
{
    bool IsDefaultListenerSet { get; }
    bool IsSoundEnabled { get; set; }
    bool IsMusicEnabled { get; set; }

    /// Null when nothing plays.
    IAudioSourceWrapper? PlaySound(string? name, Vector3 position, bool showErrorIfNameIsNullOrEmpty);
    /// One of the set, but not those that were heard just now.
    IAudioSourceWrapper? PlaySoundFromSoundSet(string? soundSetName, Vector3 position, bool showErrorIfNameIsNullOrEmpty);
    /// Ends the music before it.
    IAudioSourceWrapper? PlayMusic(string name);
    /// Until its owner stops it.
    IAudioSourceWrapper? PlayContinuousSound(object owner, string soundName, Transform parent);
    void StopContinuousSoundByOwner(object owner);
    void StopMusic();
    void SetCurrentAudioListener(SoundListener? listener);
    void ResetCurrentAudioListenerToDefault();
}
