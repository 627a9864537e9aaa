using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Modes;
using Brakkel.UI;

namespace Brakkel.Gallery;

static class BattlePassViews
{
    const int Reached = 3;

    public static IEnumerable<FilledView> All =>
    [
        FilledView.Of<UiViewBattlePass>("battle pass", "battle-pass", Fill),
        FilledView.Of<UiViewBattlePassOffer>("battle pass for sale", "battle-pass-offer", FillOffer),
        FilledView.Of<UiViewBattlePassOffer>("what the pass brings", "battle-pass-offer", view =>
        {
            FillOffer(view);
            view.ShowInfoPopup();
        }),
        FilledView.Of<UiViewBattlePassConfirmBuyStep>("next step of the pass", "battle-pass-step", static view => view.StepPrice.Text = "20"),
        FilledView.Of<BattlePassTutorCanvas>("how the pass works", "battle-pass-help", static _ => { }),
    ];

    static BattlePassModel Season => DataHub.Instance.BattlePassData.GetFirstBattlePassModel();

    static void Fill(UiViewBattlePass view)
    {
        view.SetSeasonName(Goods.Text("BP_title"));
        view.SetSeasonNumber(Goods.Text("BattlePass_Season_Text", 1));
        view.SetTime("24d 6h");
        (view.ProgressBarView.ProgressSlider.Value, view.ProgressBarView.ProgressCounter.Text) = (0.5f, "25 / 50");
        view.ProgressBarView.progressRewardSlot.count.Text = $"{Reached + 1}";
        view.BattlePassPurchased.IsActive = false;
        var steps = Season.BattlePassSteps.FindAll(static s => !s.isAdditional);
        for (int i = 0; i < steps.Count; i++)
            FillStep(view.ProgressReward.AddItem(), steps[i], i);
        view.BattlePassProgressBar.Value = (Reached + 0.5f) / steps.Count;
        view.ShowNewStep();
    }

    static void FillStep(UiViewBattlePassRewardItem item, BattlePassStep step, int index)
    {
        item.Progress.Text = $"{index + 1}";
        (item.MarkerFilled.IsActive, item.MarkerEmpty.IsActive) = (index < Reached, index >= Reached);
        item.SetHardPrice(step.hardPrice);
        if (index == Reached)
            item.SetButBattlePassButtonActive();
        else
            item.SetButBattlePassButtonDeActive();
        Fill(item.StandartRewardContainer, step.battlePassStandardRewards[0], isTaken: index == 0, canTake: index is > 0 and < Reached, isLocked: index >= Reached);
        Fill(item.PremiumRewardContainer, step.battlePassPremiumRewards[0], isTaken: false, canTake: false, isLocked: true);
    }

    static void Fill(UiViewBattlePassRewardSlot slot, RewardData reward, bool isTaken, bool canTake, bool isLocked)
    {
        slot.ResetCheckMarks();
        (slot.RewardTakeMark.IsActive, slot.LockIcon.IsActive, slot.TakeRewardButton.SceneObject.IsActive) = (isTaken, isLocked, canTake);
        slot.CountRewards.Text = $"X{reward.Count}";
        var icon = reward.Type switch { RewardType.Chest => slot.IconChest, RewardType.Currency => slot.IconCurrency, RewardType.Spell => slot.IconSpell, _ => slot.IconCard };
        foreach (var image in (Image[])[slot.IconChest, slot.IconCurrency, slot.IconSpell, slot.IconCard])
            image.SceneObject.IsActive = image == icon;
        icon.Sprite = Goods.IconOf(reward);
    }

    static void FillOffer(UiViewBattlePassOffer view)
    {
        view.GetPremiumDescription.Text = Goods.Text("BattlePass_Season_Text", 1);
        view.SetPriceWithSale("$9.99", "$4.99", "50%");
        view.SetTimer("24d 6h");
        foreach (var line in view.uiViewBattlePassAdditionalRewardInOffer.Concat(view.uiViewBattlePassAdditionalRewardInInfoDialog))
            line.textReward.Text = Goods.Text(line.localizationKey);
        Goods.ShowPrizes(view.PremiumRewardCollection, [Goods.Reward("Chest_PaintedBox", 2), Goods.Reward("Chest_LacquerBox", 4), Goods.Reward("Chest_GoldenTrunk", 1),
            Goods.Reward("Currency_Soft", 3600), Goods.Reward("Currency_Hard", 200), Goods.Reward("Hero_Viking", 15)]);
    }
}
