using Brakkel.Events;
using Modules.Injection;

namespace Brakkel.Commerce;

/// <summary>Waits for a certain event and reports it once.</summary>
public interface ITrigger : IDisposable
{
    /// <summary>Starts to wait for the event. Members marked with [Inject] must be set before.</summary>
    void Init(ITriggerConditionData conditionData, IEventsService eventsService, SignalBus signalBus, Action onCompletedCallBack);
}
