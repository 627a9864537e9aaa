using Brakkel.Engine;

namespace Modules.Tarnlet.Subscriptions;

public interface ISubscriptionPurchasedSettings
{
    IReadOnlyList<Sprite>? GetPrizeIcons { get; }
    string? GetDailyRewardDescription { get; }
    /// <summary>Called with the popup's scene object.</summary>
    Action<SceneObject>? OnPopupClose { get; }
}
