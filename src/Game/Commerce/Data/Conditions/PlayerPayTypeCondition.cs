namespace Brakkel.Commerce;

public class PlayerPayTypeCondition : ICondition
{
    PlayerOfferType targetPlayerOfferType = PlayerOfferType.Base;

    public PlayerOfferType TargetPlayerOfferType => targetPlayerOfferType;

    public ConditionType ConditionType => ConditionType.PlayerPayType;

    public void SetRemoteData(string remoteDataString) => targetPlayerOfferType = Enum.Parse<PlayerOfferType>(remoteDataString);
}
