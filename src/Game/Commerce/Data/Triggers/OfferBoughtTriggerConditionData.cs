using Brakkel.Composition;

namespace Brakkel.Commerce;

public class OfferBoughtTriggerConditionData : ITriggerConditionData
{
    [Names(Named.Offer)] List<string> boughtOfferIdses = [];

    public List<string> BoughtOfferIds => boughtOfferIdses;

    public TriggerCondition TriggerConditionType => TriggerCondition.OfferBought;

    public void SetRemoteData(string remoteDataString) => boughtOfferIdses = [.. remoteDataString.Split(';')];
}
