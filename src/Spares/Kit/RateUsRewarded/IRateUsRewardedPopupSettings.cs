namespace Modules.Tarnlet.RateUsRewarded;

public interface IRateUsRewardedPopupSettings
{
    string? Description { get; }
    /// <summary>Replaces the description after the player has rated the game.</summary>
    string? FeedbackText { get; }
    string? ThankYouText { get; }
    string? RewardText { get; }
    bool IsRewardAvailable { get; }
    Action? RewardCallback { get; }
    Action? HideCallback { get; }
}
