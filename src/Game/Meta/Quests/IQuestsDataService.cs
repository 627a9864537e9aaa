using Brakkel.Composition;

namespace Brakkel.Meta;

/// How far the player is with his quests: those of the present block, those of the day, and the one main quest.
public interface IQuestsDataService
{
    QuestsVo DataVo { get; }
    int CurrentQuestBlock { get; }
    int CurrentMainQuestIndex { get; }
    int MainQuestNumber { get; }

    /// Whoever adds a step asks for the save.
    void IncrementQuestCurrentStep(string questId);
    /// A daily quest stays on it; the others leave it with their next step.
    bool IsOnLastStep(string questId);
    bool IsMainQuest(string questId);
    void NextQuestBlock();
    void NextMainQuest();
    int GetQuestCurrentStep(string questId);
    /// Gives what a completed quest promises, once, and tells what the player has got. Whoever claims the main quest goes on to the next one.
    List<RewardData> ClaimQuestReward(QuestInfo quest);
    bool IsQuestRewardClaimed(string questId);
    /// The card that was drawn for the quest.
    string? GetQuestParameter(string questId);
    /// For testers.
    void CheatCompleteQuest(string questId);
    void CreateQuestDailyData(string questId);
    /// The day is over. Whoever draws new quests asks for the save.
    void ClearDailyQuests();
}
