using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Shows the progress of a quest and its reward.</summary>
public sealed class QuestProgressBarPresenter(ProgressBarView view, RewardIconsService rewardIcons)
{
    public ProgressBarView View => view;

    public void Setup(int currentStep, QuestInfo questInfo)
    {
        SetProgress(currentStep, questInfo.count);
        SetupReward(questInfo);
    }

    public void SetProgress(int currentStep, int targetCount)
    {
        int shown = Math.Min(currentStep, targetCount);
        view.ProgressCounter.Text = StepProgress.Words(shown, targetCount);
        view.ProgressSlider.Value = StepProgress.Share(shown, targetCount);
    }

    public void SetupReward(QuestInfo questInfo)
    {
        var reward = questInfo.QuestRewards[0];
        view.progressRewardSlot.icon.Paint(rewardIcons.GetRewardIcon(reward));
        view.progressRewardSlot.count.Text = $"{reward.Count}";
    }
}
