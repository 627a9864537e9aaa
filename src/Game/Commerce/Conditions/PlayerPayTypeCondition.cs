using Modules.Injection;

namespace Brakkel.Commerce;

public class PlayerPayTypeCondition : ICondition
{
    [Inject] OfferService offerService = null!;
    PlayerOfferType targetPlayerOfferType = PlayerOfferType.Base;

    public PlayerOfferType TargetPlayerOfferType => targetPlayerOfferType;

    public ConditionType ConditionType => ConditionType.PlayerPayType;

    public void SetRemoteData(string remoteDataString) => targetPlayerOfferType = Enum.Parse<PlayerOfferType>(remoteDataString);

    public bool Check() => targetPlayerOfferType == PlayerOfferType.Base || targetPlayerOfferType == offerService.TriggeredOffersVo.PlayerOfferType;
}
