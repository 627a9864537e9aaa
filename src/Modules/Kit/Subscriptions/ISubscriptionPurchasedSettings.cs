using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

public interface ISubscriptionPurchasedSettings
{
    IReadOnlyList<Sprite>? GetPrizeIcons { get; }
    string? GetDailyRewardDescription { get; }
    /// With the popup's own object.
    Action<SceneObject>? OnPopupClose { get; }
}
