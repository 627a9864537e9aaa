using Brakkel.Composition;

namespace Brakkel.Commerce;

public class OfferExpiredTriggerConditionData : ITriggerConditionData
{
    [Names(Named.Offer)] string expiredOfferId = "";

    public string ExpiredOfferId => expiredOfferId;

    public TriggerCondition TriggerConditionType => TriggerCondition.OfferExpired;

    public void SetRemoteData(string remoteDataString) => expiredOfferId = remoteDataString;
}
