/*
 * Connects each offer button with a store product and keeps its prices up to date. Enabling looks
 * up the products, attaches the handlers and announces the popup to the advertising manager and
 * event listeners; disabling undoes this. Later price data arrives through the store's
 * ItemDataReceived and redraws the matching entry. The choice itself ends in
 * SubscriptionButton_OnClick, which does nothing here. ShowSubscriptionPurchasedPopup is a
 * separate step for derived classes or other callers.
 */
using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using Modules.General.Ioc;
using R3;

namespace Modules.Tarnlet.Subscriptions;

/// <summary>Offers a weekly, monthly or yearly subscription. Derived classes decide what happens when the player chooses one.</summary>
public class Subscription : Component
{
    public enum ResultTypes { NoInternet = 2 }

    /// <summary>
    /// {0} is the price.
    /// </summary>
    const string PriceDescription = "Subscribe for {0} / week", AccountType = "Google", StoreType = "Google Play";
    /// <summary>
    /// {0} is the price, {1} the account type and {2} the store; TryUpdateDescriptionState passes
    /// them in this order.
    /// </summary>
    const string SubscriptionDescription = "Weekly Premium automatically renews for {0} per week after the 3-day free trial. "
        + "Your {1} account is charged when the trial ends. The subscription renews by itself unless auto-renew is turned off at least 24 hours before the "
        + "current period ends; the renewal is charged within the last 24 hours of the period. You can manage auto-renewal in your account settings on the {2}. "
        + "Whatever is left of the free trial is forfeited when you subscribe.";

    Animator? animator;
    /// <summary>The popup for new subscribers. When this isn't set, the screen named "SubscriptionPurchased" is used.</summary>
    protected SubscriptionPurchased? subscriptionPurchasedPrefab;
    List<SubscriptionButtonSettings> subscriptionButtonSettings = [];
    Button? closeButton, privacyButton, termsButton;
    Label? descriptionLabel;

    ISubscriptionSettings? settings;
    IStoreManager? storeManager;

    IStoreManager? StoreManager => storeManager ??= Services.GetService<IStoreManager>();
    protected Animator? Animator => animator;

    public virtual void Initialize(ISubscriptionSettings settings) => this.settings = settings;

    protected override void WhenEnabled()
    {
        // Set before the rest of the setup and reset as the last step of WhenDisabled, so the flag
        // covers the whole time in which the offer is active.
        SetShowing(true);
        closeButton.Connect(CloseButton_OnClick);
        privacyButton.Connect(PrivacyButton_OnClick);
        termsButton.Connect(TermsButton_OnClick);
        foreach (var entry in subscriptionButtonSettings)
        {
            // Looked up anew at each enabling. If several products have the same type, the first
            // one is used.
            entry.storeItem = StoreManager?.StoreItems.FirstOrDefault(i => i.IsSubscription && i.SubscriptionType == entry.subscriptionType);
            // Without a product there is no price to show, so the button gets no handler and its
            // labels stay as they are.
            if (entry.storeItem is null)
                continue;
            // The lambda hands its own entry to the shared handler. No reference to it is kept,
            // which is why WhenDisabled clears the whole list of handlers instead of removing this
            // one.
            entry.subscriptionButton.Clicked.Add(_ => SubscriptionButton_OnClick(entry));
            UpdateButtonState(entry);
        }
        if (StoreManager is { } store)
            store.ItemDataReceived += OnItemDataReceived;
        EventDispatcher.Dispatch(new OnSubscriptionPopupVisibilityChange(true));
    }

    protected override void WhenDisabled()
    {
        closeButton.Disconnect(CloseButton_OnClick);
        privacyButton.Disconnect(PrivacyButton_OnClick);
        termsButton.Disconnect(TermsButton_OnClick);
        foreach (var entry in subscriptionButtonSettings)
            entry.subscriptionButton.Clicked.Clear();
        if (StoreManager is { } store)
            store.ItemDataReceived -= OnItemDataReceived;
        EventDispatcher.Dispatch(new OnSubscriptionPopupVisibilityChange(false));
        SetShowing(false);
    }

    /// <summary>Tells the advertising manager whether the offer is shown, so that no advert covers it.</summary>
    static void SetShowing(bool isShowing)
    {
        if (Services.AdvertisingManager is { } adverts)
            adverts.IsSubscriptionShowing = isShowing;
    }

    protected virtual void UpdateButtonState(SubscriptionButtonSettings entry)
    {
        entry.priceLabel.Write(PriceOf(entry));
        entry.trialPriceLabel.Write(string.Format(PriceDescription, PriceOf(entry)));
        TryUpdateDescriptionState(entry);
    }

    /// <summary>
    /// There is one description label for all entries and its text speaks of a weekly price, so
    /// entries of other types must not overwrite it.
    /// </summary>
    protected virtual void TryUpdateDescriptionState(SubscriptionButtonSettings entry)
    {
        if (entry.subscriptionType == SubscriptionType.Weekly)
            descriptionLabel.Write(string.Format(SubscriptionDescription, PriceOf(entry), AccountType, StoreType));
    }

    /// <summary>
    /// Prefers the store's localized price. If that is null or empty, the tier price is shown in
    /// dollars with two decimals, so 5 becomes "$5.00" where the culture uses a decimal point. The
    /// entry must have a product; the callers here see to that.
    /// </summary>
    static string PriceOf(SubscriptionButtonSettings entry) =>
        entry.storeItem!.LocalizedPrice is { Length: > 0 } price ? price : $"${entry.storeItem.TierPrice:F2}";

    public virtual void OnShow() => animator.Appear();
    public virtual void OnHide() => animator.Disappear();

    protected virtual void CloseButton_OnClick(Unit click)
    {
        // The callback runs before the popup starts to disappear.
        settings?.CloseCallback?.Invoke(SubscriptionPopupResult.SubscriptionClosed);
        OnHide();
    }

    protected virtual void PrivacyButton_OnClick(Unit click) => ShowPage(SubscriptionUrls.PrivacyPolicyUrl);
    protected virtual void TermsButton_OnClick(Unit click) => ShowPage(SubscriptionUrls.TermsOfUseUrl);

    void ShowPage(string url)
    {
        // Without a connection the page isn't opened, and the failure goes to the settings'
        // callback, if there is one.
        if (Internet.Access == InternetAccess.None)
            settings?.OnResultType?.Invoke(ResultTypes.NoInternet);
        else
            Application.OpenUrl(url);
    }

    protected virtual void OnItemDataReceived(IStoreItem item)
    {
        // Matches the very product object found in WhenEnabled. Products that no entry uses are
        // ignored.
        if (subscriptionButtonSettings.Find(e => e.storeItem == item) is { } entry)
            UpdateButtonState(entry);
    }

    /// <summary>
    /// Called only for entries with a product, so an override can rely on storeItem being set.
    /// </summary>
    protected virtual void SubscriptionButton_OnClick(SubscriptionButtonSettings entry) { }

    public virtual void ShowSubscriptionPurchasedPopup()
    {
        // A prefab that is set wins over the named screen. One of the two must exist and carry a
        // SubscriptionPurchased component.
        var template = subscriptionPurchasedPrefab.Exists() ? subscriptionPurchasedPrefab.SceneObject : Screens.Find(nameof(SubscriptionPurchased))!;
        var popup = Scenery.Instantiate(template, settings?.subscriptionPurchasedRoot).GetComponent<SubscriptionPurchased>()!;
        // The given settings are copied, so replacing a property on them later doesn't reach the
        // popup. If none are given, it opens with no prizes and an empty description.
        popup.Initialize(settings?.GetPopupSubscriptionPurchasedSettings?.Invoke() is { } given ? new SubscriptionPurchasedSettings(given) : new());
        popup.OnShow();
    }
}
