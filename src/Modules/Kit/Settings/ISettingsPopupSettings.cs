namespace Modules.Tarnlet.Settings;

/// What the one who opens the popup wants to hear, and how he surrounds it with adverts: the popup shows none itself.
public interface ISettingsPopupSettings
{
    /// Something did not work.
    Action<SettingsPopupBase.ResultTypes>? OnResultType { get; }
    Action? OnHide { get; }
    Func<bool> IsPrivacyPolicyAvailable { get; }
    string BeforeScreenAdPlacement { get; }
    string AfterScreenAdPlacement { get; }
    bool ShouldUseTransitionOnInterstitial { get; }
    int TransitionViewIndex { get; }
}
