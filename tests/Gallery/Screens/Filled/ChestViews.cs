using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Gallery;

static class ChestViews
{
    public static IEnumerable<FilledView> All =>
    [
        FilledView.Of<UiViewActivatedChestInfo>("chest in its slot", "chest-slot", FillSlot),
        FilledView.Of<UiViewChestInfo>("chest for an advert", "chest-info", view =>
        {
            var chest = Goods.Chest("LacquerBox");
            (view.BonusChestIcon.Sprite, view.ChestTitle.Text) = (chest.Icon, Goods.Text("Chest_LacquerBox_Title"));
            (view.CurrencyAmount.Text, view.CardCount.Text) = ("140", "x50");
            Goods.ShowCards(view.CardsRarityAmounts, 20, 13, 12, 5);
        }),
        FilledView.Of<UiViewAdOfferChestInfo>("chest offered after a level", "chest-advert-offer", view =>
        {
            var chest = Goods.Chest("WoodenBox");
            (view.BonusChestIcon.Sprite, view.ChestTitle.Text) = (chest.Icon, Goods.Text("Chest_WoodenBox_Title"));
            (view.CurrencyAmount.Text, view.CardCount.Text) = ("15", "x8");
            Goods.ShowCards(view.CardsRarityAmounts, 6, 2);
        }),
        FilledView.Of<UiViewAdChestInfo>("chest that fills with adverts", "chest-advert", view =>
        {
            var chest = Goods.Chest("PaintedBox");
            (view.AdChestIcon.Sprite, view.SoftCurrencyAmount.Text, view.HardCurrencyAmount.Text) = (chest.Icon, "120", "5");
            Goods.ShowCards(view.CardsRarityAmounts, 12, 6, 4, 2);
            view.SetViewsProgress(3, 5);
        }),
        FilledView.Of<UiViewsChestReward>("chest opens", "chest-opening", FillOpening),
        FilledView.Of<UiViewLottery>("lottery", "lottery", FillLottery),
    ];

    static void FillSlot(UiViewActivatedChestInfo view)
    {
        var chest = Goods.Chest("PaintedBox");
        (view.ChestIconContainer.Sprite, view.TextTitle.Text) = (chest.Icon, Goods.Text("Chest_PaintedBox_Title"));
        (view.TextCurrencyAmount.Text, view.TextCardsAmount.Text, view.TextTime.Text) = ("50-90", "x24", "48m 12s");
        Goods.ShowCards(view.CardsRarityAmounts, 12, 6, 4, 2);
        view.UnlockButton.IsActive = false;
        view.RewardAdButton.SceneObject.IsActive = view.OpenForHardButton.SceneObject.IsActive = true;
        view.AdSkipTime.Text = Goods.Text("ChestSkipForHard", 60);
        view.OpenForHardPrice.Text = "14";
    }

    /// <summary>Fills the view of a chest from which the third thing has just come out, with two more inside.</summary>
    static void FillOpening(UiViewsChestReward view)
    {
        view.HideAllChestContainers();
        view.ActivateRarityChest(ChestRarity.Rare);
        view.SetBadgeCount(2);
        view.SetBadgeActive(true);
        var hero = Goods.Hero("Viking");
        var item = view.CollectionChestCardSlotItems.AddItem();
        item.UiViewCurrencyCardItem.Show(false);
        var card = item.UiViewCardItem;
        card.Show(true);
        card.icon.Sprite = hero.RewardBigIcon;
        card.SetFrame(hero.Rarity);
        card.newBadgeRoot!.IsActive = true;
        card.TextCount!.Text = "";
        view.GetCardVfxByType(VfxType.CardRareLilac).Transform.SetParent(view.VfxCardContainer.Transform);
        (view.SlotName.Text, view.SlotCount.Text, view.SlotRarityText.Text) = (hero.Name, "X6", Goods.Text("CardRarity_rare"));
        item.Transform.SetParent(view.AnimRewardContainer.Transform, keepsWorldPlace: false);
        item.Transform.LocalScale = new(1.93f);
    }

    /// <summary>Fills a lottery with one open card. The others cost an advert.</summary>
    static void FillLottery(UiViewLottery view)
    {
        view.ResetViewParams();
        view.MainRewardSlot.IconCurrency.SceneObject.IsActive = view.MainRewardSlot.CurrencyText.SceneObject.IsActive = true;
        view.MainRewardSlot.CurrencyText.Text = "20";
        foreach (var item in view.LotteryItems)
            item.ShowAdContainer!.IsActive = true;
        var open = view.LotteryItems[1];
        open.BackCard!.IsActive = open.OpenTextContainer!.IsActive = false;
        open.VfxOpenSlot!.IsActive = open.RewardTookContainer.IsActive = true;
        open.IconCurrency.SceneObject.IsActive = open.CurrencyText.SceneObject.IsActive = true;
        (open.IconCurrency.Sprite, open.CurrencyText.Text) = (Goods.Icon("coin-pack"), "120");
        open.ShowRewardAnimation();
    }
}
