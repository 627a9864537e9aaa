namespace Modules.Tarnlet.RateUsRewarded;

public class RateUsRewardedPopupSettings : IRateUsRewardedPopupSettings
{
    public string? Description { get; set; }
    public string? FeedbackText { get; set; }
    public string? ThankYouText { get; set; }
    public string? RewardText { get; set; }
    public bool IsRewardAvailable { get; set; }
    public Action? RewardCallback { get; set; }
    public Action? HideCallback { get; set; }
}
