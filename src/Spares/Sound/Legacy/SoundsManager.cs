using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Sound.Legacy;

/// <summary>
/// The older sound module, with named sound items in categories. The game doesn't use it, but plays its sounds through <see cref="ISoundManager"/>.
/// </summary>
public sealed partial class SoundsManager : SingletonComponent<SoundsManager>
{
    /// <summary>A separate source of random numbers, so that the choice of clips doesn't influence the rest of the game.</summary>
    internal static readonly Lots Lots = new(0);

    [Bound(Optional = true)] SoundListener? AudioListenerReference;
    SoundsCategory[] AudioCategories = [];
    [Bound(Optional = true)] SoundSettings? SoundSettings;
    [Bound(Optional = true)] SoundObject? SimpleSoundTemplate, NativeSoundTemplate, StreamingSoundTemplate;
    /// <summary>Whether sounds are played even if their volume is 0.</summary>
    bool PlayWithZeroVolume;
    bool audioDisabled;
    float mainVolume = 1;

    StreamingAudioBuffer? streamingAudioBuffer;
    SoundListener? currentAudioListener;
    Vector3 listenerLastPosition;
    readonly Dictionary<string, SoundItem> items = [];
    double lastSystemTime = -1, systemTime = -1;

    public StreamingAudioBuffer StreamingAudioBuffer
    {
        get => SceneObject.GetRequiredComponent(ref streamingAudioBuffer);
        set => streamingAudioBuffer = value;
    }

    public static float Volume
    {
        get => Instance!.mainVolume;
        set
        {
            if (Instance!.mainVolume == value)
                return;
            Instance.mainVolume = value;
            foreach (var sound in GetPlayingAudioObjects(null, includePausedAudio: true))
                sound.MasterVolume = value;
        }
    }

    /// <summary>Whether all sounds are disabled. Setting it pauses the playing sounds, and no new ones can start.</summary>
    public static bool DisableAudio
    {
        get => Instance!.audioDisabled;
        set
        {
            if (Instance!.audioDisabled == value)
                return;
            PauseAllSounds(value, nameof(DisableAudio));
            Instance.audioDisabled = value;
        }
    }

    internal static float MasterVolumeOf(SoundItem item) => Instance!.mainVolume * item.Volume * item.Category.VolumeTotal;

    public static SoundsCategory? GetCategory(string categoryName) => Instance!.FindCategory(categoryName);

    internal SoundsCategory? FindCategory(string categoryName) => Array.Find(AudioCategories, c => c.Name == categoryName);

    public static void SetCategoryVolume(string categoryName, float volume)
    {
        if (KnownCategory(categoryName) is { } category)
            category.Volume = volume;
    }

    public static float GetCategoryVolume(string categoryName) => KnownCategory(categoryName)?.Volume ?? 0;

    static SoundsCategory? KnownCategory(string categoryName)
    {
        var category = GetCategory(categoryName);
        if (category is null)
            CustomDebug.LogWarning("No audio category with name " + categoryName);
        return category;
    }

    public static SoundItem? GetAudioItem(string audioID)
    {
        Instance!.ValidateSounds();
        return Instance.AllSoundItems().GetValueOrDefault(audioID);
    }

    void ValidateSounds()
    {
        foreach (var category in AudioCategories)
            category.Initialize(this);
    }

    Dictionary<string, SoundItem> AllSoundItems()
    {
        items.Clear();
        foreach (var category in AudioCategories)
            foreach (var item in category.AudioItems)
                if (!items.TryAdd(item.Name, item))
                    CustomDebug.LogError($"{item.Name} {category.Name}");
        return items;
    }

    /// <summary>Returns the listener that was assigned to the manager, or the first one in the scene.</summary>
    public SoundListener? GetCurrentAudioListener()
    {
        if (!currentAudioListener.Exists())
            currentAudioListener = AudioListenerReference.Exists() ? AudioListenerReference : Scenery.FindComponent<SoundListener>();
        return currentAudioListener;
    }

    SceneObject? GetTemplateForSoundType(SoundClipType clipType)
    {
        var template = clipType switch
        {
            SoundClipType.Clip => SimpleSoundTemplate,
            SoundClipType.StreamingClip => StreamingSoundTemplate,
            SoundClipType.Native => NativeSoundTemplate,
            _ => null,
        };
        return template is { } found ? found.SceneObject : null;
    }

    protected override void WhenUpdated()
    {
        UpdateListenerPosition();
        double now = Modules.General.HelperClasses.SystemTime.timeSinceLaunch;
        systemTime = systemTime < 0 ? 0 : systemTime + now - lastSystemTime;
        lastSystemTime = now;
    }

    void UpdateListenerPosition()
    {
        if (GetCurrentAudioListener() is not { } listener || Vector3.DistanceSquared(listener.Transform.Position, listenerLastPosition) < 1e-10f)
            return;
        listenerLastPosition = listener.Transform.Position;
        ZqSoundManager.SetListenerPosition(listenerLastPosition);
    }

    protected override void WhenPaused(bool paused) => PauseAllSounds(paused, "OnApplicationPause");

    protected override void WhenDestroyed()
    {
        StopAllSounds(0);
        base.WhenDestroyed();
    }
}
