using Brakkel.Composition;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>The views of the farm, the event and its stairs.</summary>
static class FarmViews
{
    public static IEnumerable<FilledView> All =>
    [
        FilledView.Page<UiViewsMainMenuFarm>("farm", "farm", FillFarm, "farm"),
        FilledView.Page<UiViewsMainMenuFarm>("farm, still locked", "farm", view =>
        {
            FillFarm(view);
            view.LockPage(Goods.Text("FarmUnlockTooltip", 7));
        }, "farm"),
        FilledView.Page<UiViewsMainMenuEvent>("event", "event", FillEvent),
        FilledView.Of<UiViewCascadeEvent>("stairs", "stairs", FillStairs),
        FilledView.Of<UiViewCascadeEventInfo>("next step of the stairs", "stairs-info", view =>
        {
            FillProgress(view.ProgressBarView);
            (view.Timer.Text, view.Info.Text) = ("1d 4h", Goods.Text("cascade_kill_quest_description"));
        }),
    ];

    static void FillFarm(UiViewsMainMenuFarm view)
    {
        view.Timer.Text = "6h 12m";
        (view.EventTimeText.Text, view.CurrentEvent.Title.Text) = ("1d 4h", Goods.Text("Event_PaintHunt_Title"));
        (view.CurrentEvent.CurrentCups.Text, view.CurrentEvent.EventTickets.Text) = ("27", "4");
        view.CurrentEvent.InitTooltip();
        view.CurrentEvent.SetActive(true);
        view.UnlockPage();
        for (int i = 0; i < view.FarmMissions.Length; i++)
            FillMission(view.FarmMissions[i], i);
        view.FarmMissions[0].AutoBattle.Tooltip.Toggle();
    }

    static void FillMission(UiViewFarmMission mission, int index)
    {
        string[] prizes = ["CardPackRarity_Common", "CardPackRarity_Good", "CardPackRarity_Rare", "Chest_PaintedBox"];
        int power = 46 + 9 * index;
        bool isDone = index == 3, isStrong = power < 60;
        mission.Title.Text = Goods.Text($"FarmMissionTitle_{index}");
        mission.Tickets.Text = $"{1 + index / 2}";
        mission.GroupPower.Set(60, power, isStrong ? MissionDangerType.Easy : MissionDangerType.Danger);
        mission.InitTooltip();
        mission.AutoBattle.Show(isStrong);
        mission.AutoBattleLocked.Show(!isStrong);
        mission.AutoBattleLocked.RequiredPower.Text = $"{power}";
        mission.CanvasGroup.Alpha = isDone ? 0.5f : 1;
        mission.Competed.SceneObject.IsActive = isDone;
        foreach (var reward in isDone ? [] : (RewardData[])[Goods.Reward("Currency_Soft", 40 + 30 * index), Goods.Reward(prizes[index], 8 - 2 * index)])
        {
            var item = (UiMissionRewardItemView)mission.Rewards.AddItem();
            (item.IconReward, item.CountReward) = (Goods.IconOf(reward), $"{reward.Count}");
        }
        for (int i = 0; i < 3; i++)
            ((UiViewAttemptIcon)mission.Attempts.AddItem()).Active.IsActive = !isDone && i < 2;
        ((UiViewFactionIcon)mission.Factions.AddItem()).Image.Sprite = Goods.Icon(index % 2 == 0 ? "faction-mossback" : "faction-hollow");
    }

    static void FillEvent(UiViewsMainMenuEvent view)
    {
        (int Cups, string Reward, int Count)[] ladder =
        [
            (10, "Currency_Soft", 150), (17, "CardPackRarity_Common", 4), (25, "Currency_Hard", 10), (35, "CardPackRarity_Good", 5), (50, "Chest_PaintedBox", 1), (70, "Currency_FarmTickets", 5),
            (95, "Currency_Hard", 15), (130, "Chest_LacquerBox", 1), (175, "Currency_Soft", 900), (230, "CardPackRarity_Rare", 6), (300, "Currency_Hard", 20), (384, "Chest_GoldenTrunk", 1),
        ];
        (view.Title.Text, view.TimeToEnd.Text, view.Difficulty.Text) = (Goods.Text("Event_PaintHunt_Title"), "1d 4h", Goods.Text("event_difficulty_2"));
        (view.Reward.Text, view.Power.Text, view.Price.Text) = ("7", "148", "2");
        view.AutoBattle.Show(true);
        view.AutoBattleLocked.Show(false);
        view.EventCompleted.SceneObject.IsActive = view.ProgressVfx.IsActive = false;
        for (int i = ladder.Length - 1; i >= 0; i--)
        {
            var (cups, name, count) = ladder[i];
            var step = (UiViewProgressReward)view.ProgressRewards.AddItem();
            (step.Cups.Text, step.SliderValue) = ($"{cups}", (i + 1f) / ladder.Length);
            Fill((UiViewProgressRewardSlot)step.RewardsCollection.AddItem(), Goods.Reward(name, count));
            step.Fill(i < 3, disableAnimation: true);
        }
        view.Progress.Value = 4f / ladder.Length;
        foreach (var step in view.ProgressRewards.GetItems())
            ((UiViewProgressReward)step).FillIfReached(view.Progress.Value);
        foreach (string faction in (string[])["faction-mossback", "faction-hollow"])
            ((UiViewFactionIcon)view.Factions.AddItem()).Image.Sprite = Goods.Icon(faction);
    }

    static void FillStairs(UiViewCascadeEvent view)
    {
        string[] rewards = ["Currency_Soft", "CardPackRarity_Common", "Currency_Hard", "Currency_Soft", "CardPackRarity_Good", "Currency_Hard", "Chest_PaintedBox"];
        const int current = 3;
        view.Timer.Text = "1d 4h";
        FillProgress(view.ProgressBarView);
        for (int i = rewards.Length - 1; i >= 0; i--)
        {
            var step = (UiViewCascadeEventItem)view.ProgressCascade.AddItem();
            step.Number.Text = $"{i + 1}";
            Fill(step.Reward, Goods.Reward(rewards[i], 5 + 5 * i));
            step.Fill(i, current, disableAnimation: true);
        }
        view.Slider.Value = (float)current / rewards.Length;
    }

    static void FillProgress(ProgressBarView bar)
    {
        (bar.ProgressSlider.Value, bar.ProgressCounter.Text) = (0.4f, "24/60");
        Fill(bar.progressRewardSlot, Goods.Reward("Currency_Soft", 50));
        bar.progressRewardSlot.SetReached(false);
    }

    static void Fill(UiViewProgressRewardSlot slot, RewardData reward) => (slot.icon.Sprite, slot.count.Text) = (Goods.IconOf(reward), $"{reward.Count}");
}
