using R3;

namespace Brakkel.Meta;

/// <summary>Manages events that consist of a chain of quests.</summary>
public interface ICascadeEventDataService
{
    Observable<Unit> OnEventStarted { get; }
    /// <summary>Null until the player's data has been reset.</summary>
    CascadeEventDataVo? DataVo { get; }
    /// <summary>The quest steps gained in the current level.</summary>
    int CurrentQuestIncrement { get; }

    CascadeEventInfo? GetCurrentEventInfo();
    QuestInfo? GetCurrentQuestInfo();
    bool IsCurrentQuestCompleted();
    void IncrementQuestCurrentStep(int stepValue);
    GivenRewards? ClaimQuestReward(QuestInfo quest);
    bool HasActiveEvent();
    TimeSpan GetTimeToEventEnd();
    void IncreaseCurrentQuestIncrement();
}
