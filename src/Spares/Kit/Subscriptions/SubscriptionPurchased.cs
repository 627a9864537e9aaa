/*
 * Fills the popup with prizes and a daily reward text, then reports when the player confirms.
 * Callers use Initialize before OnShow.
 */
using Brakkel.Engine;
using R3;

namespace Modules.Tarnlet.Subscriptions;

/// <summary>A popup that welcomes a new subscriber.</summary>
public class SubscriptionPurchased : Component
{
    Animator? animator;
    SubscriptionPrizes? prizesContainer;
    Label? dailyRewardDescription;
    Button? okButton;

    ISubscriptionPurchasedSettings? settings;

    protected override void WhenEnabled() => okButton.Connect(ClaimButton_OnClick);
    protected override void WhenDisabled() => okButton.Disconnect(ClaimButton_OnClick);

    public virtual void Initialize(ISubscriptionPurchasedSettings settings)
    {
        this.settings = settings;
        // The prize row is optional, and null icons count as none. Icons are added to those
        // already there, so a second Initialize extends the row.
        if (prizesContainer.Exists())
            foreach (var icon in settings.GetPrizeIcons ?? [])
                prizesContainer.Add(icon);
        dailyRewardDescription.Write(settings.GetDailyRewardDescription ?? "");
    }

    public virtual void OnShow() => animator.Appear();
    public virtual void OnHide() => animator.Disappear();

    protected virtual void ClaimButton_OnClick(Unit click)
    {
        // The callback gets the scene object before the popup starts to disappear.
        settings?.OnPopupClose?.Invoke(SceneObject);
        OnHide();
    }
}
