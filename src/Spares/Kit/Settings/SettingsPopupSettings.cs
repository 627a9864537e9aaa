/*
 * Holds settings for the popup that the opener can change one by one, with defaults for the
 * privacy check and the advert placements.
 */
using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.Settings;

public class SettingsPopupSettings : ISettingsPopupSettings
{
    public Action<SettingsPopupBase.ResultTypes>? OnResultType { get; set; }
    public Action? OnHide { get; set; }
    /// <summary>
    /// Evaluated at each call, so it follows the privacy manager's current state, and gives false
    /// when there is no manager.
    /// </summary>
    public Func<bool> IsPrivacyPolicyAvailable { get; set; } = static () => Services.PrivacyManager is { IsPrivacyButtonAvailable: true };
    public string BeforeScreenAdPlacement { get; set; } = AdPlacementType.SettingsOpen;
    public string AfterScreenAdPlacement { get; set; } = AdPlacementType.SettingsClose;
    public bool ShouldUseTransitionOnInterstitial { get; set; }
    public int TransitionViewIndex { get; set; }
}
