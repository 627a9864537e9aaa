using System.Numerics;
using Brakkel.Engine;
using Modules.General.HelperClasses;

namespace Modules.Sound.Legacy;

/// <summary>Starts sounds and controls the music.</summary>
public sealed partial class SoundsManager
{
    SoundObject? currentMusic;

    /// <summary>Plays a sound in front of the listener. This method and the following ones return null if nothing is played.</summary>
    public static SoundObject? Play(string audioID) => BeforeListener() is { } place ? Play(audioID, place) : null;
    public static SoundObject? Play(string audioID, Vector3 pos) => Play(audioID, pos, null);
    public static SoundObject? Play(string audioID, Transform parentObj) => Play(audioID, parentObj.Position, parentObj);

    static Vector3? BeforeListener()
    {
        if (Instance!.GetCurrentAudioListener() is { } listener)
            return listener.Transform.Position + listener.Transform.Forward;
        CustomDebug.LogWarning("No AudioListener found in the scene");
        return null;
    }

    public static SoundObject? Play(string audioID, Vector3 worldPosition, Transform? parentObj)
    {
        if (DisableAudio)
            return null;
        if (GetAudioItem(audioID) is not { } item)
        {
            CustomDebug.LogWarning($"Audio item with name '{audioID}' does not exist");
            return null;
        }
        if (item.lastPlayedTime > 0 && Instance!.systemTime < item.lastPlayedTime + item.MinTimeBetweenPlays || !HasRoom(item))
            return null;
        if (item.SubItemPickMode != SoundPickSubItemMode.Simultaneously)
            return Instance!.PlayAudioItem(item, worldPosition, parentObj);
        item.ResetLastChosen();
        var first = Instance!.PlayAudioItem(item, worldPosition, parentObj);
        Instance.StartRoutine(Instance.PlayNextSubItems(item, worldPosition, parentObj));
        return first;
    }

    static bool HasRoom(SoundItem item)
    {
        if (item.MaxInstanceCount <= 0 || GetPlayingAudioObjects(item.Name) is not { } playing || playing.Count < item.MaxInstanceCount)
            return true;
        if (item.SkipWhenExeeded)
            return false;
        var oldest = playing.MinBy(static sound => sound.StartPlayingTime)!;
        oldest.Stop(oldest.SubItem!.FadeOut);
        return true;
    }

    IEnumerable<Wait?> PlayNextSubItems(SoundItem item, Vector3 worldPosition, Transform? parentObj)
    {
        for (int i = 1; i < item.subItems.Length; i++)
        {
            if (item.delayBetweenSubItemsInSequence >= 0)
                yield return Wait.Seconds(item.delayBetweenSubItemsInSequence);
            if (parentObj is null || parentObj.Exists())
                PlayAudioItem(item, worldPosition, parentObj);
        }
    }

    SoundObject? PlayAudioItem(SoundItem item, Vector3 worldPosition, Transform? parentObj)
    {
        if (item.ChooseSubItems(item.SubItemPickMode) is not { } subItem)
            return null;
        item.lastPlayedTime = systemTime;
        return PlayAudioSubItem(item, subItem, worldPosition, parentObj);
    }

    SoundObject? PlayAudioSubItem(SoundItem item, SoundSubItem subItem, Vector3 worldPosition, Transform? parentObj)
    {
        if (GetTemplateForSoundType(subItem.SubItemType) is not { } template)
        {
            CustomDebug.LogError($"missing prefab for sound : {item.Category.Name}/{item.Name}   with type : {subItem.SubItemType}");
            CustomDebug.LogError(subItem.clipref?.FullPath);
            return null;
        }
        float volume = subItem.Volume;
        if (subItem.RandomVolume != 0)
            volume = Math.Clamp(volume + Lots.Range(-subItem.RandomVolume, subItem.RandomVolume), 0, 1);
        float master = MasterVolumeOf(item);
        if (!PlayWithZeroVolume && volume * master <= 0)
            return null;

        var made = ObjectPoolController.Instantiate(template, worldPosition, Quaternion.Identity);
        if (!item.DestroyOnLoad)
            Scenery.KeepAcrossScenes(made);
        made.Transform.SetParent(parentObj.Exists() ? parentObj : Transform);
        made.Name = "SoundObject:" + (subItem.clipref?.Name ?? subItem.clip?.Name);
        var sound = made.GetComponent<SoundObject>()!;
        sound.SubItem = subItem;
        SoundSettings?[] settings = [item.SoundSettingsOverride, item.Category.SoundSettingsOverride, SoundSettings];
        if (Array.Find(settings, static s => s.Exists()) is { } own)
            sound.ApplySettings(own);
        if (item.overrideAudioSourceSettings)
            (sound.MinDistance, sound.MaxDistance) = (item.audioSource_MinDistance, item.audioSource_MaxDistance);
        (sound.Volume, sound.MasterVolume, sound.Loop) = (volume, master, item.Loop == SoundLoopMode.LoopSubitem);
        (sound.Pan, sound.Pitch) = (subItem.Pan2D, subItem.GetPitch());
        sound.Play((subItem.RandomDelay > 0 ? Lots.Range(0, subItem.RandomDelay) : 0) + subItem.Delay + item.Delay, subItem.FadeIn);
        return sound;
    }

    /// <summary>Plays a piece of music, and fades out the one that is playing.</summary>
    public static SoundObject? PlayMusic(string audioID)
    {
        if (BeforeListener() is not { } place)
            return null;
        if (GetCurrentMusic() is { IsPlaying: true } former)
            former.Stop(former.SubItem!.FadeOut);
        var music = Play(audioID, place);
        if (music.Exists())
            music.IsMusic = true;
        return Instance!.currentMusic = music;
    }

    public static SoundObject? GetCurrentMusic() => Instance!.currentMusic.Exists() ? Instance.currentMusic : null;
    public static bool IsMusicPaused() => GetCurrentMusic() is { IsPaused: true };

    public static bool StopMusic(float fadeOut)
    {
        if (GetCurrentMusic() is not { } music)
            return false;
        music.Stop(fadeOut);
        Instance!.currentMusic = null;
        return true;
    }

    public static bool PauseMusic(float fadeOut)
    {
        if (GetCurrentMusic() is not { } music)
            return false;
        music.Pause(true, "", fadeOut);
        return true;
    }

    public static bool UnpauseMusic()
    {
        if (GetCurrentMusic() is not { IsPaused: true } music)
            return false;
        music.Pause(false, "", 0);
        return true;
    }
}
