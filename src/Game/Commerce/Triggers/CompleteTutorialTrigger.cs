using R3;

namespace Brakkel.Commerce;

public sealed class CompleteTutorialTrigger : BaseTrigger<CompleteTutorialTriggerConditionData>
{
    protected override void Watch(CompleteTutorialTriggerConditionData data) =>
        eventsService.PlayerEvents.OnTutorialCompleted.Subscribe(_ => Report()).AddTo(Subscriptions);
}
