/*
 * Holds the welcome popup's contents; properties left unset mean no prizes, text or callback.
 */
using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

public class SubscriptionPurchasedSettings : ISubscriptionPurchasedSettings
{
    public SubscriptionPurchasedSettings() { }

    /// <summary>
    /// Copies the references only, so both objects share the same icon list.
    /// </summary>
    public SubscriptionPurchasedSettings(ISubscriptionPurchasedSettings from) =>
        (GetPrizeIcons, GetDailyRewardDescription, OnPopupClose) = (from.GetPrizeIcons, from.GetDailyRewardDescription, from.OnPopupClose);

    public IReadOnlyList<Sprite>? GetPrizeIcons { get; set; }
    public string? GetDailyRewardDescription { get; set; }
    public Action<SceneObject>? OnPopupClose { get; set; }
}
