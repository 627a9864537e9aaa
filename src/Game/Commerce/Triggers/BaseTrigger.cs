using Brakkel.Events;
using Modules.Injection;
using R3;

namespace Brakkel.Commerce;

public abstract class BaseTrigger<TData> : ITrigger where TData : ITriggerConditionData
{
    protected readonly CompositeDisposable Subscriptions = [];
    protected IEventsService eventsService = null!;
    protected SignalBus signalBus = null!;
    Action? onCompletedCallBack;

    public void Init(ITriggerConditionData conditionData, IEventsService eventsService, SignalBus signalBus, Action onCompletedCallBack)
    {
        (this.eventsService, this.signalBus, this.onCompletedCallBack) = (eventsService, signalBus, onCompletedCallBack);
        Watch((TData)conditionData);
    }

    /// <summary>Subscribes to the events that can activate the trigger.</summary>
    protected abstract void Watch(TData data);

    /// <summary>Reports that the trigger is activated. Stops it first, because the callback may do something that would activate it again.</summary>
    protected void Report()
    {
        var report = onCompletedCallBack;
        Dispose();
        report?.Invoke();
    }

    public virtual void Dispose()
    {
        onCompletedCallBack = null;
        Subscriptions.Dispose();
    }
}
