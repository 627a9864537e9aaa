namespace Brakkel.Commerce;

public class OfferBoughtTriggerConditionData : ITriggerConditionData
{
    List<string> boughtOfferIdses = [];

    public List<string> BoughtOfferIds => boughtOfferIdses;

    public TriggerCondition TriggerConditionType => TriggerCondition.OfferBought;

    public void SetRemoteData(string remoteDataString) => boughtOfferIdses = [.. remoteDataString.Split(';')];
}
