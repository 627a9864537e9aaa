using Brakkel.Composition;
using Brakkel.Meta;
using Modules.Injection;

namespace Brakkel.Commerce;

public class HasCardCondition : ICondition
{
    [Inject] ICardsDataService cardsDataService = null!;
    [Names(Named.Card)] string cardId = "";

    public ConditionType ConditionType => ConditionType.HasCard;

    public void SetRemoteData(string remoteDataString) => cardId = remoteDataString;

    public bool Check() => cardsDataService.HasCard(cardId);
}
