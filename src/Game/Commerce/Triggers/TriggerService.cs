using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using Modules.Injection;
using R3;

namespace Brakkel.Commerce;

/// Keeps the triggers that are armed. One that was set off tells it by <see cref="SignalTriggerActive"/>; whoever armed it takes it out then.
public sealed class TriggerService(SignalBus signalBus, DiContainer sceneContext, IEventsService eventsService) : IBattleListener, IReset, IDisposable
{
    readonly List<TriggerData> triggerDatas = [];
    readonly Subject<LevelCompleteData> levelFinished = new();
    IDisposable? subscription;

    /// Triggers hear of levels here, whenever they were armed: when the player has moved on, and before screens look at what they have set off.
    public Observable<LevelCompleteData> LevelFinished => levelFinished;

    public void Listen() => subscription = eventsService.LevelEvents.LevelFinished.Subscribe(levelFinished.OnNext);

    public void AddTrigger(TriggerData triggerData)
    {
        if (triggerData.ConditionData is null)
        {
            Log.Warning($"[TriggerService] The trigger {triggerData.ID} waits for nothing.");
            return;
        }
        triggerData.Init(eventsService, signalBus, sceneContext);
        triggerDatas.Add(triggerData);
    }

    /// It is no longer known here, but goes on watching until it was set off.
    public void RemoveTrigger(TriggerData triggerData) => triggerDatas.Remove(triggerData);

    public bool HasTrigger(TriggerData triggerData) => triggerDatas.Contains(triggerData);

    public void Reset()
    {
        triggerDatas.ForEach(static t => t.Dispose());
        triggerDatas.Clear();
    }

    public void Dispose()
    {
        subscription?.Dispose();
        Reset();
    }
}
