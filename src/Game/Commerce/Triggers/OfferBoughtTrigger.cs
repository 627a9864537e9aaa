using R3;

namespace Brakkel.Commerce;

public sealed class OfferBoughtTrigger : BaseTrigger<OfferBoughtTriggerConditionData>
{
    protected override void Watch(OfferBoughtTriggerConditionData data) =>
        eventsService.OfferEvents.OnOfferBought.Where(offer => data.BoughtOfferIds.Contains(offer.Id)).Subscribe(_ => Report()).AddTo(Subscriptions);
}
