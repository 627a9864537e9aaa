using R3;

namespace Brakkel.Commerce;

public sealed class GetCharacterTrigger : BaseTrigger<GetCharacterTriggerConditionData>
{
    protected override void Watch(GetCharacterTriggerConditionData data) =>
        eventsService.CardEvents.OnAddNewCard.Where(card => card.CardId == data.CardId).Subscribe(_ => Report()).AddTo(Subscriptions);
}
