using Brakkel.Meta;

namespace Brakkel.UI;

/// The tab of the day: its quests, the medals that they bring, and the time until the next ones.
public sealed class UIViewsDailyQuestsPresenter(
    UiViewQuests view, IQuestsDataService questsDataService, QuestsData questsData, ILocalizationProvider localizationProvider, Action<QuestInfo> addLine)
{
    public void OnShow()
    {
        if (!TryUpdate())
            ShowQuests();
    }

    /// True when the day is a new one.
    public bool TryUpdate()
    {
        bool isNewDay = questsDataService.TryUpdateDailyQuests();
        if (isNewDay)
            ShowQuests();
        view.DailyTimerValue.Text = GetRemainingUpdateTimeFormatted();
        return isNewDay;
    }

    public string GetRemainingUpdateTimeFormatted() => localizationProvider.TimeLeft(questsDataService.GetTimeToNewDailyQuests());
    public List<string> GetActiveDailyQuestsIds() => questsDataService.DataVo.ActiveDailyQuests ?? [];

    void ShowQuests()
    {
        view.QuestItemsCollectionDaily.Clear();
        foreach (var quest in questsDataService.DailyQuests.OrderBy(questsDataService.IsClaimed)
            .ThenByDescending(static q => q.IsRequiredPremiumDailyPass).ThenByDescending(questsDataService.IsCompleted))
            addLine(quest);
        view.DailyQuestsMilestone.Init(questsData, questsDataService);
    }
}
