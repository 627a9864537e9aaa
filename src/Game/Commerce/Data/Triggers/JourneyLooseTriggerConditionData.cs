using System.Globalization;

namespace Brakkel.Commerce;

public class JourneyLooseTriggerConditionData : ITriggerConditionData
{
    int loseJourney;

    public int LoseJourney => loseJourney;

    public TriggerCondition TriggerConditionType => TriggerCondition.JourneyLoose;

    public void SetRemoteData(string remoteDataString) => loseJourney = int.Parse(remoteDataString, CultureInfo.InvariantCulture);
}
