namespace Modules.Tarnlet.Settings;

/// <summary>What the popup needs from the code that opens it: callbacks, and the adverts around the popup, which it doesn't show itself.</summary>
public interface ISettingsPopupSettings
{
    /// <summary>Called when something has failed.</summary>
    Action<SettingsPopupBase.ResultTypes>? OnResultType { get; }
    Action? OnHide { get; }
    Func<bool> IsPrivacyPolicyAvailable { get; }
    string BeforeScreenAdPlacement { get; }
    string AfterScreenAdPlacement { get; }
    bool ShouldUseTransitionOnInterstitial { get; }
    int TransitionViewIndex { get; }
}
