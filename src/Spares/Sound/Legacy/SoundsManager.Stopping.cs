using Brakkel.Engine;
using Modules.General.HelperClasses;

namespace Modules.Sound.Legacy;

/// <summary>Finds, pauses and stops the playing sounds.</summary>
public sealed partial class SoundsManager
{
    /// <summary>Returns all playing sounds, or only those of one sound item.</summary>
    public static List<SoundObject> GetPlayingAudioObjects(string? soundID, bool includePausedAudio = false) =>
    [
        .. RegisteredComponentController.GetAllOfType<SoundObject>().Where(sound => sound is not Legacy.SoundSettings
            && (sound.IsPlaying || includePausedAudio && sound.IsPaused) && (string.IsNullOrEmpty(soundID) || sound.SoundID == soundID)),
    ];

    public static bool IsPlaying(string audioID) => GetPlayingAudioObjects(audioID).Count > 0;

    /// <summary>Returns the names of the streamed clips in use, which the buffer must keep.</summary>
    public static HashSet<string> GetUsedAudioClipNames() =>
        [.. GetPlayingAudioObjects(null, includePausedAudio: true).Select(static sound => sound.SubItem?.clipref?.Name).OfType<string>()];

    /// <summary>Stops all instances of a sound. Returns false if none was playing.</summary>
    public static bool Stop(string audioID, float fadeOut) => Stop(audioID, null, fadeOut);

    /// <summary>Stops only the instances directly below the parent object, but returns true if any instance was playing.</summary>
    public static bool Stop(string audioID, Transform? parentTransform, float fadeOut)
    {
        if (GetAudioItem(audioID) is null)
        {
            CustomDebug.LogWarning($"Audio item with name '{audioID}' does not exist");
            return false;
        }
        var playing = GetPlayingAudioObjects(audioID);
        foreach (var sound in playing)
            if (parentTransform is null || sound.CachedTransfrom.Parent == parentTransform)
                sound.Stop(fadeOut);
        return playing.Count > 0;
    }

    public static void StopAllSounds(float fadeOut)
    {
        foreach (var sound in GetPlayingAudioObjects(null, includePausedAudio: true))
            sound.Stop(fadeOut);
    }

    public static void PauseAllSounds(bool isPaused, string pauseSource)
    {
        foreach (var sound in GetPlayingAudioObjects(null, includePausedAudio: true))
            sound.Pause(isPaused, pauseSource, 0);
    }

    /// <summary>Pauses all sounds of a category and its subcategories.</summary>
    public static void PauseCategory(string categoryName, string pauseSource)
    {
        foreach (var sound in GetPlayingAudioObjects(null))
            if (sound.DoesBelongToCategory(categoryName))
                sound.Pause(true, pauseSource, 0);
    }
}
