using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Gallery;

static class ShopViews
{
    public static IEnumerable<FilledView> All =>
    [
        FilledView.Page<UiViewShop>("shop", "shop", Fill, "shop"),
        FilledView.Page<UiViewShop>("shop, deals and chests", "shop", view =>
        {
            Fill(view);
            Tweens.After(0.1f, () => view.ScrollRect.VerticalNormalizedPosition = 0.58f);
        }, "shop"),
        FilledView.Page<UiViewShop>("shop, gems and coins", "shop", view =>
        {
            Fill(view);
            Tweens.After(0.1f, () => view.ScrollRect.VerticalNormalizedPosition = 0);
        }, "shop"),
        FilledView.Of<UiViewConfirmBuy>("buy a card", "buy-confirm", view =>
        {
            var hero = Goods.Hero("Shaman");
            view.ShowCard(hero, 6, 144, Goods.Coin, "x", Goods.Text("CardRarity_good"));
            view.Tittle.Text = hero.Name;
            view.ShopSlotCardItem.SetShardsProgress(2, 10);
        }),
        FilledView.Of<UiViewConfirmBuy>("buy coins", "buy-confirm", view => view.ShowSoftReward(Goods.Icon("coin-pack"), 1800, 120, Goods.Text("CoinJar_Title"), Goods.Gem)),
        FilledView.Of<UiViewAdOfferConfirmWatch>("gems for an advert", "advert-offer", view => view.ShowSoftReward(null, 5)),
        FilledView.Of<UiViewShopChestConfirm>("buy a chest", "chest-buy", view =>
        {
            (view.Icon.Sprite, view.TextTtle.Text) = (Goods.Chest("GoldenTrunk").Icon, Goods.Text("Chest_GoldenTrunk_Title"));
            (view.Currency.TextAmount.Text, view.CurrencyCard.TextAmount.Text, view.CurrencyBuyPrice.TextAmount.Text) = ("380", "x101", "300");
            Goods.ShowCards(view.CardsRarityAmounts, 50, 26, 14, 6, 5);
        }),
        FilledView.Of<UiViewInGameHardShop>("gems in a battle", "gem-shop", view =>
        {
            view.SetTitle(Goods.Text("Tittle_not_enough_gems", 6));
            FillGems(view.CollectionHardSlotItems, 3);
        }),
    ];

    static void Fill(UiViewShop view)
    {
        view.TextTimeLeft.Text = "11h 20m";
        FillOffers(view.CollectionOffersShopItems);
        view.UiViewShopBattlePassPanel.SetPrice("$9.99", "$4.99");
        view.UiViewShopBattlePassPanel.SetExpiredTime("24d 6h");

        view.CollectionDailyDealsSlotChestItems.AddItem().SetDailyDealsChest(Goods.Text("Chest_PaintedBox_Title"), Goods.Chest("PaintedBox").Icon, null, null, Goods.Text("free"), isBlocked: false);
        FillDeals(view.CollectionDailyDealsSlotCardsItems);
        FillChests(view);
        view.AdChestPanel.SetViewsProgress(2, 5);
        FillGems(view.CollectionHardSlotItems, 5);
        foreach (var pack in DataHub.Instance.ShopData.GetSoftInfoData().Values)
            view.CollectionSoftSlotItems.AddItem().SetSoftPackView(pack, Goods.Text(pack.Id + "_Title"), Goods.Gem, null);
    }

    static void FillOffers(CollectionShopOfferSlotItems list)
    {
        foreach (string id in (string[])["FuseBox", "WholeTable"])
        {
            var offer = DataHub.Instance.OfferData.GetOfferById(id);
            var tile = list.AddItem();
            tile.SetOffer(Goods.Text(id + "_title"), new Product(4.99f), new Product(9.99f), Clock.Now.AddHours(11), null!);
            tile.Timer.Text = "11h 20m";
            Show(tile.BackgroundColors, offer.BackgroundColor);
            Show(tile.BadgeColor, offer.BadgeColor);
            Show(tile.ShopTitleColor, offer.ShopTitleColor);
            Goods.ShowPrizes(tile.OfferRewardItemCollection, offer.OfferRewards);
            if (offer.HeroSpriteArt is { } art)
                (tile.HeroArt.Sprite, tile.HeroCount.Text) = (art, $"x{offer.GetCountHeroInReward()}");
            else
                tile.TurnOffHeroArtContainers();
        }

        static void Show(Dictionary<ColorOfferType, SceneObject> looks, ColorOfferType color)
        {
            foreach (var (key, look) in looks)
                look.IsActive = key == color;
        }
    }

    static void FillDeals(CollectionShopSlotItems list)
    {
        (string Hero, int Count, int Price, int Have, int Need)[] deals = [("Archer", 8, 80, 3, 10), ("Hammer", 9, 90, 12, 10), ("Shaman", 6, 144, 2, 10), ("Viking", 2, 120, 1, 10)];
        foreach (var (id, count, price, have, need) in deals)
        {
            var (hero, tile) = (Goods.Hero(id), list.AddItem());
            tile.SetNotBought();
            tile.SetCard(hero, new() { CardId = id }, count, price, Goods.Coin, "x", hero.Name, Color.Parse("#566488"));
            tile.ViewSlotCardItem!.SetShardsProgress(have, need);
        }
        list.GetItems()[^1].SetBought(Goods.Text("Ui_Bought"));
        list.AddItem().SetBlocked();
    }

    static void FillChests(UiViewShop view)
    {
        foreach (var info in DataHub.Instance.ShopData.GetChestsInfoData().Values)
        {
            var chest = Goods.Chest(info.ChestId);
            bool isWide = DataHub.Instance.Chests.GetChestPlaceTypeByRarity(chest.ChestRarity) == ChestPlaceType.Vertical;
            var tile = (isWide ? view.VerticalShopChestCollection : view.HorizontalShopChestCollection).AddItem();
            tile.SetInfoToChest(info.Id, $"{info.Price.Amount}", Goods.Text($"Chest_{chest.Id}_Title"), Goods.Text("chest_contains_Common"), Goods.Icons.GetCurrencyIcon(info.Price.Type));
            tile.SetRarityToChest(chest.ChestRarity, Color.Parse("#566488"));
        }
    }

    static void FillGems(CollectionShopSlotItems list, int count)
    {
        (string Id, float Price)[] packs = [("GemPinch", 0.99f), ("GemPouch", 4.99f), ("GemJar", 9.99f), ("GemBox", 19.99f), ("GemDrawer", 49.99f)];
        foreach (var (id, price) in packs.Take(count))
        {
            var info = DataHub.Instance.ShopData.GetHardShopInfoById(id) ?? DataHub.Instance.ShopData.GetHardShopInfoById("hard_pack." + id)!;
            var tile = list.AddItem();
            tile.SetHardPackView("...", info.Reward.Amount, Goods.Text(id + "_Title"), info.Icon, null);
            tile.StartTrackingRealPriceData(new Product(price));
        }
    }
}
