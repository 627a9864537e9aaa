using Brakkel.Composition;
using Brakkel.Events;
using Modules.Injection;

namespace Brakkel.Commerce;

/// <summary>A trigger as it is defined in a table, for example for an offer.</summary>
public class TriggerData(ITriggerConditionData? conditionData = null)
{
    string id = Guid.NewGuid().ToString();
    ITriggerConditionData? conditionData = conditionData;
    /// <summary>Watches for the event that activates the trigger. Null until Init is called.</summary>
    ITrigger? condition;
    SignalBus signalBus = null!;

    public string ID => id;
    public ITriggerConditionData? ConditionData => conditionData;

    public void SetConditionData(ITriggerConditionData? data) => conditionData = data;

    /// <summary>Starts to watch for the event that activates the trigger. Must not be called when there is no condition data.</summary>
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
