using R3;

namespace Brakkel.Commerce;

public sealed class OfferExpiredTrigger : BaseTrigger<OfferExpiredTriggerConditionData>
{
    protected override void Watch(OfferExpiredTriggerConditionData data) =>
        eventsService.OfferEvents.OnOfferExpired.Where(offer => offer.Id == data.ExpiredOfferId).Subscribe(_ => Report()).AddTo(Subscriptions);
}
