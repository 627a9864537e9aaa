using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Gallery;

static class MapViews
{
    public static IEnumerable<FilledView> All =>
    [
        FilledView.Page<UiViewsMainMenuLocations>("map with all its ways", "map", Fill, "normal"),
        FilledView.Of<UiViewsIngameResultWin>("victory in a duel", "victory", view =>
        {
            var duel = view.PvPAvatarWin;
            duel.Show(true);
            view.Crown.IsActive = false;
            foreach (var (icon, count) in ((string, int)[])[("coin", 124), ("gem", 5)])
            {
                var slot = view.CollectionRewardSlotItems.AddItem();
                (slot.ImageIconCurrency.Sprite, slot.TextAmount.Text) = (Goods.Icon(icon), $"{count}");
            }
            duel.SetPlayerName("Rowan");
            duel.SetBotName("Thimble");
            duel.SetPlayerAvatar(Goods.Art("avatar/fox"));
            duel.SetBotAvatar(Goods.Art("avatar/owl"));
            duel.SetPlayerKillCount(57);
            duel.SetBotKillCount(48);
            duel.UpdateScoreSliders(57, 48, immediate: true);
            duel.SetPlayerWinState(true);
        }),
    ];

    static void Fill(UiViewsMainMenuLocations view)
    {
        foreach (var chapter in view.Locations)
            chapter.SetCloudsActive(chapter != view.Locations[0], useTween: false);
        var levels = view.Locations[0].ButtonsLocationMarker;
        for (int i = 0; i < levels.Count; i++)
        {
            levels[i].HideBossMarker();
            if (i < 4)
                levels[i].SetComplete();
            else if (i == 4)
                levels[i].SetProgress();
            else
                levels[i].SetLock();
            levels[i].RewardView.Show(i > 4);
            levels[i].RewardView.HideBubble();
            levels[i].TrialMissionRoot.SceneObject.IsActive = false;
        }
        view.CurrentLevelText.Text = $"{Goods.Text("level_on_play_button")} 5";
        view.GroupPower.Set(84, 76, Meta.MissionDangerType.Easy);

        foreach (var (list, icon, time) in ((UiViewMainLocationOfferCollection, string, string)[])[
            (view.UiViewMainLocationOfferCollection, "star", "11h 20m"), (view.UiViewMainLocationOfferCollection, "gem-chest", "2d 4h"), (view.UiViewMainLocationSpecialOfferCollection, "crown", "23h 5m")])
        {
            var offer = list.AddItem();
            (offer.Icon.Sprite, offer.RemainingDateTimeText.Text) = (Goods.Icon(icon), time);
        }
        view.uiViewBattlePassMainMenuPanel.SetProgress(7, 10, 5);
        view.UiViewPvPBattleButton.SetExpirePvPTime("17:42");
        view.CascadeEventWidgetView.SceneObject.IsActive = true;
        view.CascadeEventWidgetView.Timer.Text = "1d 4h";

        foreach (int state in (int[])[3, 2, 1, 0])
        {
            var slot = view.CollectionChestSlotItems.AddItem();
            slot.PreLockContainer.IsActive = false;
            slot.OpenNowContainer.IsActive = state == 2;
            for (int i = 0; i < slot.States.Count; i++)
                slot.States[i].Show(i == state);
        }
        var hand = ServicesHub.Instance.AssetServices.Ui.InstantiateHandIndicator(view.Transform)!;
        hand.AttachTo(view.HandBattleTargetContainer, HandIndicatorDirection.South, view.GetComponentInParent<Canvas>()!, view.ButtonBattle.SceneObject);
        hand.Show();
        Tweens.After(0.1f, () => view.ScrollRect.VerticalNormalizedPosition = 0);
    }
}
