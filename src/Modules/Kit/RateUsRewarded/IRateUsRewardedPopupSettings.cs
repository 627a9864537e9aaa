namespace Modules.Tarnlet.RateUsRewarded;

public interface IRateUsRewardedPopupSettings
{
    string? Description { get; }
    /// Takes the description's place after the rating.
    string? FeedbackText { get; }
    string? ThankYouText { get; }
    string? RewardText { get; }
    bool IsRewardAvailable { get; }
    Action? RewardCallback { get; }
    Action? HideCallback { get; }
}
