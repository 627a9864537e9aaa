using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.Gallery;

/// <summary>A running cascade event. The player stands on the fourth step, and 35 enemies of the last battle count towards it.</summary>
sealed class SampleStairs : ICascadeEventDataService
{
    public Observable<Unit> OnEventStarted => Observable.Never<Unit>();
    public CascadeEventDataVo? DataVo { get; } = new() { Active = true, CurrentQuestIndex = 3, CurrentQuestStep = 120, CurrentEventEndTime = Clock.Now.AddHours(28) };
    public int CurrentQuestIncrement => 35;

    public CascadeEventInfo GetCurrentEventInfo() => Assets.Load<CascadeEventsData>("Data/CascadeEvents/Data_CascadeEvents")!.Events[0];
    public QuestInfo GetCurrentQuestInfo() => GetCurrentEventInfo().EventsQuests[DataVo!.CurrentQuestIndex];
    public bool IsCurrentQuestCompleted() => DataVo!.CurrentQuestStep >= GetCurrentQuestInfo().count;
    public void IncrementQuestCurrentStep(int stepValue) => DataVo!.CurrentQuestStep += stepValue;
    public bool HasActiveEvent() => true;
    public TimeSpan GetTimeToEventEnd() => DataVo!.CurrentEventEndTime - Clock.Now;
    public void IncreaseCurrentQuestIncrement() { }

    public GivenRewards ClaimQuestReward(QuestInfo quest)
    {
        DataVo!.CurrentQuestIndex++;
        DataVo.CurrentQuestStep = 0;
        return GivenRewards.Known(quest.QuestRewards);
    }
}
