using Brakkel.Engine;
using Modules.Platform;
using Modules.Tarnlet.CurrencyPropose;
using Modules.Tarnlet.Subscriptions;

namespace Brakkel.Gallery;

abstract class KitShopScene<T>(string name, string screen) : KitScene<T>(name, screen) where T : Component
{
    protected override void Prepare() => KitShop.Open();
}

sealed class KitClubScene() : KitShopScene<Subscription>("club", "kit-club")
{
    protected override void Fill(Subscription view, Action again)
    {
        view.Initialize(new SubscriptionSettings { CloseCallback = _ => again() });
        view.OnShow();
    }
}

sealed class KitClubStepsScene() : KitShopScene<Subscription4Screen>("club in four steps", "kit-club-steps")
{
    protected override void Fill(Subscription4Screen view, Action again)
    {
        view.Initialize(new SubscriptionSettings { CloseCallback = _ => again() });
        view.OnShow();
    }
}

/// <summary>The popup that the club's offer opens after a purchase.</summary>
sealed class KitWelcomeScene() : KitShopScene<Subscription>("welcome to the club", "kit-club")
{
    protected override void Fill(Subscription view, Action again)
    {
        view.Initialize(new SubscriptionSettings
        {
            subscriptionPurchasedRoot = view.Transform.Parent,
            GetPopupSubscriptionPurchasedSettings = () => new SubscriptionPurchasedSettings
            {
                GetPrizeIcons = [Goods.Icon("gem-pack"), Goods.Icon("no-advert"), Goods.Icon("chest-epic")],
                GetDailyRewardDescription = "50 gems a day, for as long as you are a member",
                OnPopupClose = popup =>
                {
                    Tweens.After(0.5f, () => Scenery.Destroy(popup), realTime: true);
                    again();
                },
            },
        });
        view.ShowSubscriptionPurchasedPopup();
    }
}

sealed class KitClubRewardScene() : KitShopScene<PopupReward>("gems of three days", "kit-club-reward")
{
    protected override void Fill(PopupReward view, Action again)
    {
        view.Initialize(new PopupRewardSettings { RewardCount = 50, ClaimCallback = _ => again() });
        view.OnShow();
    }
}

sealed class KitBundlesScene() : KitShopScene<CurrencyProposePopup>("bundles of gems", "kit-bundles")
{
    protected override void Fill(CurrencyProposePopup view, Action again)
    {
        CurrencyProposePopup.OnExit += Leave;
        view.Initialize(new CurrencyProposeSettings
        {
            CurrencyType = "Hard",
            headerData = [new() { types = ["Hard"], text = ScreenTexts.Of("NotEnoughHard") }],
            proposeRewardData = [new() { id = "gem_pouch", uiSprite = Goods.Icon("gem-pack") }, new() { id = "gem_sack", uiSprite = Goods.Icon("gem-chest") }, new() { id = "gem_chest", uiSprite = Goods.Icon("gem-chest") }],
            rewardsData =
            [
                new() { storeId = "gem_pouch", currencyData = [new() { type = "Hard", amount = 80 }] },
                new() { storeId = "gem_sack", currencyData = [new() { type = "Hard", amount = 500 }, new() { type = "Soft", amount = 2000 }] },
                new() { storeId = "gem_chest", currencyData = [new() { type = "Hard", amount = 1200 }, new() { type = "Soft", amount = 10000 }] },
            ],
            OnPurchaseComplete = result =>
            {
                ZqActivity.ShowToast($"{result.StoreItem?.Identifier}: {result.ResultCode}");
                return true;
            },
        });
        view.OnShow();

        void Leave()
        {
            CurrencyProposePopup.OnExit -= Leave;
            again();
        }
    }
}
