using Brakkel.Modes;
using Modules.Injection;
using R3;

namespace Brakkel.Commerce;

public sealed class EventActiveTrigger : BaseTrigger<EventActiveTriggerConditionData>
{
    [Inject] IEventModeDataService eventModeDataService = null!;

    protected override void Watch(EventActiveTriggerConditionData data) => eventModeDataService.OnEventStarted
        .Where(_ => eventModeDataService.GetCurrentEventInfo() is { } running && data.LaddersId.Contains(running.EventLadderId))
        .Subscribe(_ => Report()).AddTo(Subscriptions);
}
