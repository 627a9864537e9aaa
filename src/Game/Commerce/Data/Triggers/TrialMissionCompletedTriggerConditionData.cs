using Brakkel.Composition;

namespace Brakkel.Commerce;

public class TrialMissionCompletedTriggerConditionData : ITriggerConditionData
{
    [Names(Named.Offer)] string offerId = "";

    public string OfferId => offerId;

    public TriggerCondition TriggerConditionType => TriggerCondition.TrialMissionCompleted;

    public void SetRemoteData(string remoteDataString) => offerId = remoteDataString;
}
