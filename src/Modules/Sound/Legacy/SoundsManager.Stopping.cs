using Brakkel.Engine;
using Modules.General.HelperClasses;

namespace Modules.Sound.Legacy;

/// Finding, pausing and ending what plays.
public sealed partial class SoundsManager
{
    /// All that play, or those of one item.
    public static List<SoundObject> GetPlayingAudioObjects(string? soundID, bool includePausedAudio = false) =>
    [
        .. RegisteredComponentController.GetAllOfType<SoundObject>().Where(sound => sound is not Legacy.SoundSettings
            && (sound.IsPlaying || includePausedAudio && sound.IsPaused) && (string.IsNullOrEmpty(soundID) || sound.SoundID == soundID)),
    ];

    public static bool IsPlaying(string audioID) => GetPlayingAudioObjects(audioID).Count > 0;

    /// Of the clips that the buffer must keep.
    public static HashSet<string> GetUsedAudioClipNames() =>
        [.. GetPlayingAudioObjects(null, includePausedAudio: true).Select(static sound => sound.SubItem?.clipref?.Name).OfType<string>()];

    /// False where none of the item was playing.
    public static bool Stop(string audioID, float fadeOut) => Stop(audioID, null, fadeOut);

    /// Ends only those right below the parent; the answer is for all.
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

    /// And those below it.
    public static void PauseCategory(string categoryName, string pauseSource)
    {
        foreach (var sound in GetPlayingAudioObjects(null))
            if (sound.DoesBelongToCategory(categoryName))
                sound.Pause(true, pauseSource, 0);
    }
}
