using System.Globalization;

namespace Brakkel.Commerce;

public class JourneyMoreThenTargetData : ITriggerConditionData
{
    int targetJourney;

    public int TargetJourney => targetJourney;

    public TriggerCondition TriggerConditionType => TriggerCondition.JourneyMoreThenTarget;

    public void SetRemoteData(string remoteDataString) => targetJourney = int.Parse(remoteDataString, CultureInfo.InvariantCulture);
}
