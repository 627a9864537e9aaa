/*
 * Shows the reward that has built up and claims it through the store's reward manager. Initialize
 * must come before the claim for the callback to be reached.
 */
using System.Globalization;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using R3;

namespace Modules.Tarnlet.Subscriptions;

/// <summary>Gives subscribers the reward for the days since they last claimed it.</summary>
public class PopupReward : Component
{
    Animator? animator;
    Button? claimButton;
    Label? rewardDescriptionLabel;

    IPopupRewardSettings? settings;
    IStoreManager? storeManager;

    ISubscriptionRewardManager? RewardManager => (storeManager ??= Services.GetService<IStoreManager>())?.SubscriptionRewardManager;
    /// <summary>
    /// Zero without a store or reward manager, which makes the label show 0.
    /// </summary>
    int Days => RewardManager?.SubscriptionDaysForReward ?? 0;

    protected override void WhenEnabled() => claimButton.Connect(ClaimButton_OnClick);
    protected override void WhenDisabled() => claimButton.Disconnect(ClaimButton_OnClick);

    public virtual void Initialize(IPopupRewardSettings settings)
    {
        this.settings = settings;
        // Written once, from the days counted now: 50 a day for 3 days gives "150".
        rewardDescriptionLabel.Write((settings.RewardCount * Days).ToString(CultureInfo.InvariantCulture));
    }

    public virtual void OnShow() => animator.Appear();
    public virtual void OnHide() => animator.Disappear();

    protected virtual void ClaimButton_OnClick(Unit click)
    {
        // Read before claiming, so the callback gets the claimed days even if ClaimReward resets
        // the count.
        int days = Days;
        RewardManager?.ClaimReward();
        OnHide();
        settings?.ClaimCallback?.Invoke(days);
    }
}
