/*
 * Lets the opener fill in the daily amount and claim callback.
 */
namespace Modules.Tarnlet.Subscriptions;

public class PopupRewardSettings : IPopupRewardSettings
{
    public int RewardCount { get; set; }
    public Action<int>? ClaimCallback { get; set; }
}
