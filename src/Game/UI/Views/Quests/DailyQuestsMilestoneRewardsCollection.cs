namespace Brakkel.UI;

public class DailyQuestsMilestoneRewardsCollection : UiCollection<DailyQuestsBonusRewardItem>;
