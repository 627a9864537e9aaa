using Brakkel.Events;
using Modules.Injection;

namespace Brakkel.Commerce;

/// Watches for one thing to happen, and reports it once.
public interface ITrigger : IDisposable
{
    /// Its marked members are filled by then.
    void Init(ITriggerConditionData conditionData, IEventsService eventsService, SignalBus signalBus, Action onCompletedCallBack);
}
