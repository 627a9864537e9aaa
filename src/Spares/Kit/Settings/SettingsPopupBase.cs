/*
 * Shows three switches and keeps the saved settings, the sound manager and event listeners in step
 * with them. A click inverts one of the Is…Enabled properties, and its setter does the rest: it
 * updates the pair of objects, stores the value and dispatches an event. Initialize supplies the
 * callbacks and decides whether the privacy button is visible; without it, closing and failures
 * are reported to nobody. Button handlers are attached only while the component is enabled.
 */
using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using Modules.General.Ioc;
using Modules.Platform;
using Modules.Sound;
using R3;

namespace Modules.Tarnlet.Settings;

/// <summary>Switches for vibration, music and sound, which are saved, and a button for the privacy page.</summary>
public class SettingsPopupBase : Component
{
    /// <summary>
    /// The numbering continues from the explicit value, so CannotReceiveTermsAndPolicyURL is 3.
    /// </summary>
    public enum ResultTypes { NoInternet = 2, CannotReceiveTermsAndPolicyURL }

    [Bound] Button closeButton = null!;
    Animator? animator;
    /// <summary>
    /// Shown and hidden together with the privacy button in Initialize.
    /// </summary>
    SceneObject? optionalButtonsRoot;
    ButtonWithRoot privacyButton = new();
    [Bound] Button vibrationButton = null!, musicButton = null!, soundButton = null!;
    [Bound] SceneObject enabledVibrationObject = null!, disabledVibrationObject = null!;
    [Bound] SceneObject enabledMusicObject = null!, disabledMusicObject = null!;
    [Bound] SceneObject enabledSoundObject = null!, disabledSoundObject = null!;

    ISettingsPopupSettings? settings;
    IStatisticsManager? statisticsService;
    ISoundManager? soundManager;

    /// <summary>
    /// The service is looked up on first use, and again on later reads as long as none was found.
    /// The three switches read and store their values through this property, so an override
    /// redirects them all.
    /// </summary>
    protected virtual IStatisticsManager? StatisticsService => statisticsService ??= Services.GetService<IStatisticsManager>();
    ISoundManager? SoundManager => soundManager ??= Services.GetService<ISoundManager>();

    public virtual bool IsVibrationEnabled
    {
        // Without a statistics service the switch reads as on.
        get => StatisticsService?.IsVibrationEnabled ?? true;
        set
        {
            ShowSwitch(enabledVibrationObject, disabledVibrationObject, value);
            if (StatisticsService is { } statistics)
                statistics.IsVibrationEnabled = value;
            // Dispatched last, so a listener that reads the saved setting already finds the new
            // value.
            EventDispatcher.Dispatch(new VibrationValueChanged(value));
        }
    }

    public virtual bool IsMusicEnabled
    {
        get => StatisticsService?.IsMusicEnabled ?? true;
        set
        {
            ShowSwitch(enabledMusicObject, disabledMusicObject, value);
            if (StatisticsService is { } statistics)
                statistics.IsMusicEnabled = value;
            // The sound manager holds its own flag, so storing the setting alone wouldn't change
            // what it plays by.
            if (SoundManager is { } sounds)
                sounds.IsMusicEnabled = value;
            EventDispatcher.Dispatch(new MusicValueChanged(value));
        }
    }

    public virtual bool IsSoundEnabled
    {
        get => StatisticsService?.IsSoundEnabled ?? true;
        set
        {
            ShowSwitch(enabledSoundObject, disabledSoundObject, value);
            if (StatisticsService is { } statistics)
                statistics.IsSoundEnabled = value;
            if (SoundManager is { } sounds)
                sounds.IsSoundEnabled = value;
            EventDispatcher.Dispatch(new SoundValueChanged(value));
        }
    }

    /// <summary>
    /// Exactly one of the two objects is active afterwards, whatever their state was before.
    /// </summary>
    static void ShowSwitch(SceneObject on, SceneObject off, bool value) => (on.IsActive, off.IsActive) = (value, !value);

    protected override void WhenCreated()
    {
        // Draws the saved values directly instead of using the setters, which would store them
        // again and dispatch events although nothing has changed.
        ShowSwitch(enabledVibrationObject, disabledVibrationObject, IsVibrationEnabled);
        ShowSwitch(enabledMusicObject, disabledMusicObject, IsMusicEnabled);
        ShowSwitch(enabledSoundObject, disabledSoundObject, IsSoundEnabled);
    }

    protected override void WhenEnabled()
    {
        closeButton.Connect(CloseButton_OnClick);
        vibrationButton.Connect(VibrationButton_OnClick);
        musicButton.Connect(MusicButton_OnClick);
        soundButton.Connect(SoundButton_OnClick);
        // IsSet is false when the screen has neither the button nor its root, and throws when only
        // one of them is set.
        if (privacyButton.IsSet)
            privacyButton.Button.Connect(PrivacyButton_OnClick);
    }

    protected override void WhenDisabled()
    {
        // Mirrors WhenEnabled. A handler left connected would be added a second time at the next
        // enabling, and one click would then toggle a switch twice.
        closeButton.Disconnect(CloseButton_OnClick);
        vibrationButton.Disconnect(VibrationButton_OnClick);
        musicButton.Disconnect(MusicButton_OnClick);
        soundButton.Disconnect(SoundButton_OnClick);
        if (privacyButton.IsSet)
            privacyButton.Button.Disconnect(PrivacyButton_OnClick);
        Tweens.Kill(this);
    }

    public virtual void Initialize(ISettingsPopupSettings? settings)
    {
        this.settings = settings;
        // With null settings, a privacy button that exists is shown. With settings, their callback
        // decides, and it is asked only at this moment.
        bool isPrivacyShown = privacyButton.IsSet && (settings?.IsPrivacyPolicyAvailable() ?? true);
        privacyButton.Root.Switch(isPrivacyShown);
        optionalButtonsRoot.Switch(isPrivacyShown);
    }

    public virtual void OnShow() => animator.Appear();

    public virtual void OnHide()
    {
        animator.Disappear();
        // Runs as soon as Disappear returns.
        settings?.OnHide?.Invoke();
    }

    protected virtual void CloseButton_OnClick(Unit click) => OnHide();

    protected virtual void PrivacyButton_OnClick(Unit click)
    {
        // Checked first, so that a missing connection is reported as NoInternet and no address is
        // requested. Without a privacy manager, the click has no effect.
        if (Internet.Access == InternetAccess.None)
            settings?.OnResultType?.Invoke(ResultTypes.NoInternet);
        else
            Services.PrivacyManager?.GetTermsAndPolicyURI((isFound, address) =>
            {
                // The address arrives through a callback, so the result is reported to whatever
                // settings the popup holds at that time.
                if (isFound)
                    Application.OpenUrl(address);
                else
                    settings?.OnResultType?.Invoke(ResultTypes.CannotReceiveTermsAndPolicyURL);
            });
    }

    protected virtual void VibrationButton_OnClick(Unit click) => IsVibrationEnabled = !IsVibrationEnabled;
    protected virtual void MusicButton_OnClick(Unit click) => IsMusicEnabled = !IsMusicEnabled;
    protected virtual void SoundButton_OnClick(Unit click) => IsSoundEnabled = !IsSoundEnabled;

    /// <summary>Can be called with the result of the advert before the popup. `SettingsHideAd_OnShow` is for the advert after it.</summary>
    public virtual void SettingsOpenAd_OnShow(AdActionResultType result) { }
    public virtual void SettingsHideAd_OnShow(AdActionResultType result) { }
}
