using Brakkel.Composition;
using Brakkel.Events;
using Modules.Injection;

namespace Brakkel.Commerce;

/// A trigger, as the table that uses it keeps it.
public class TriggerData(ITriggerConditionData? conditionData = null)
{
    string id = Guid.NewGuid().ToString();
    ITriggerConditionData? conditionData = conditionData;
    /// What watches now.
    ITrigger? condition;
    SignalBus signalBus = null!;

    public string ID => id;
    public ITriggerConditionData? ConditionData => conditionData;

    public void SetConditionData(ITriggerConditionData? data) => conditionData = data;

    /// Begins to watch. Only for those that wait for something.
    public void Init(IEventsService eventsService, SignalBus signalBus, DiContainer sceneContext)
    {
        this.signalBus = signalBus;
        condition = TriggerFactory.CreateConditionByType(conditionData!.TriggerConditionType);
        sceneContext.Inject(condition);
        condition.Init(conditionData, eventsService, signalBus, OnCompleted);
    }

    void OnCompleted() => signalBus.Fire(new SignalTriggerActive(this));

    public void Dispose() => condition?.Dispose();
}
