using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.Platform;
using Modules.Sound;
using R3;

namespace Modules.Tarnlet;

/// <summary>Adds a sound and a vibration to a button, or to anything else on a screen.</summary>
public class UiSoundPlayer : Component
{
    UiType uiType;
    UiSoundTriggerType trigger = UiSoundTriggerType.Click;
    /// <summary>The key under which the sound module keeps the clip once it has been played.</summary>
    string newSoundKey = "";
    SoundClip? clip;
    string soundKey = "";
    HapticPattern vibrationType;

    Button? button;
    ISoundManager? soundManager;
    IStatisticsManager? statisticsManager;
    IHapticDevice? hapticDevice;

    public bool IsClipType => uiType == UiType.Clip;
    public bool IsKeyType => uiType == UiType.ExistingKey;

    ISoundManager? SoundManager => soundManager ??= Services.GetService<ISoundManager>();
    IStatisticsManager? StatisticsManager => statisticsManager ??= Services.GetService<IStatisticsManager>();
    IHapticDevice HapticDevice => hapticDevice ??= Services.GetService<IHapticDevice>() ?? new NoHapticDevice();

    public void Play()
    {
        if (IsKeyType)
            PlayKey();
        else
            PlayClip();
        if (vibrationType != HapticPattern.None && (StatisticsManager?.IsVibrationEnabled ?? true))
            HapticDevice.Play(vibrationType);
    }

    void PlayKey()
    {
        if (soundKey.Length == 0)
            CustomDebug.Log("Sound key is null or empty");
        else
            SoundManager?.Play(soundKey, Vector3.Zero, null);
    }

    void PlayClip()
    {
        if (newSoundKey.Length == 0 || clip is null)
        {
            CustomDebug.Log("Sound key or AudioClip is null or empty");
            return;
        }
        if (SoundManager is not { } sounds)
            return;
        if (!sounds.ContainsSound(newSoundKey))
            sounds.AddSound(newSoundKey, clip, null, replaceIfExists: false);
        sounds.Play(newSoundKey, Vector3.Zero, null);
    }

    void PlayAt(UiSoundTriggerType moment)
    {
        if (trigger == moment)
            Play();
    }

    void OnClick(Unit click) => Play();

    /// <summary>
    /// Listens to the button on this object or above it, which reports clicks only while it can be used. If there is none, a button is added.
    /// </summary>
    protected override void WhenEnabled()
    {
        if (trigger == UiSoundTriggerType.Click)
        {
            if (!button.Exists())
                button = this.GetComponentInParent<Button>(includeInactive: true) is { } found ? found : SceneObject.AddComponent<Button>();
            button.Clicked.Add(OnClick);
        }
        PlayAt(UiSoundTriggerType.Enable);
    }

    protected override void WhenDisabled()
    {
        if (button.Exists())
            button.Clicked.Remove(OnClick);
        PlayAt(UiSoundTriggerType.Disable);
    }

    protected override void WhenStarted() => PlayAt(UiSoundTriggerType.Start);
    protected override void WhenDestroyed() => PlayAt(UiSoundTriggerType.Destroy);
}
