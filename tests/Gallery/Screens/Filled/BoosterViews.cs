using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.Tests;
using Brakkel.UI;

namespace Brakkel.Gallery;

static class BoosterViews
{
    public static IEnumerable<FilledView> All =>
    [
        new("way to the boosters", OpenOnMap),
        FilledView.Of<UiViewShopBooster>("boosters", "booster-shop", view =>
        {
            Fill(view.UiViewShopBoosterCollection);
            var booster = Infos[0];
            Show(view.UiViewShopBoosterItem, booster, 2);
            view.UiViewShopBoosterCollection.GetItems()[0].ActivateBubble();
            (view.HeaderText.Text, view.DescriptionText.Text) = (Goods.Text(booster.Id + "_booster_title"), Goods.Text(booster.Id + "_booster_description"));
            (view.AvailableText.Text, view.BuyButtonText.Text) = (Goods.Text("Ui_BoosterLimit", booster.Limit), $"{booster.Price}");
        }),
        FilledView.Of<UiViewInGameShopBooster>("boosters in a battle", "booster-shop-battle", static view => Fill(view.UiViewShopBoosterCollection)),
        FilledView.Of<UiView>("boosters at the edge of a battle", "boosters", static view =>
        {
            var list = view.GetComponentInChildren<UiViewInGameBoosterCollection>()!;
            foreach (var booster in Infos)
            {
                var item = list.AddItem();
                item.SetBoosterId(booster.Id);
                item.SetBoosterIcon(booster.Icon);
                item.SetBoostersCount(2);
                item.SetUseState();
            }
            var items = list.GetItems();
            items[1].StartTimer();
            items[1].SetCoolDownTime("12", 0.4f);
            items[2].ChangeToNeedBuyState();
        }),
    ];

    /// <summary>Shows the booster button over a screen of its own, because it has no place on the map yet.</summary>
    static void OpenOnMap()
    {
        BattleStage.Open(reach: 0);
        ScreenPages.UseTexts();
        var button = Scenery.Instantiate(Engine.Screens.Find("booster-button")!, ScreenPages.OpenBehind("booster-shop").Transform).GetComponent<UiViewMainLocationBoosterButton>()!;
        ((RectTransform)button.Transform).AnchoredPosition = new(442, -120);
        Tweens.After(0.02f, () =>
        {
            button.SetStateActive();
            button.ShowBalloon();
        });
    }

    static List<BoosterInfo> Infos => DataHub.Instance.BoosterData.BoosterInfos;

    static void Fill(UiViewShopBoosterCollection list)
    {
        for (int i = 0; i < Infos.Count; i++)
            Show(list.AddItem(), Infos[i], 2 - i);
    }

    static void Show(UiViewShopBoosterItem item, BoosterInfo booster, int count)
    {
        item.SetBoosterId(booster.Id);
        item.SetIconSprite(booster.Icon);
        item.SetCountBackground(count);
        item.SetCurrentCount(count);
        item.SetAdditionalCount(booster.AmountBooster);
    }
}
