using R3;

namespace Brakkel.Meta;

/// Events that are a chain of quests, one after the other.
public interface ICascadeEventDataService
{
    Observable<Unit> OnEventStarted { get; }
    /// Null until a profile has been reset.
    CascadeEventDataVo? DataVo { get; }
    /// Steps gained in the present level.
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
