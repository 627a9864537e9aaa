using System.Globalization;

namespace Brakkel.Commerce;

public class JourneyCompletedTriggerConditionData : ITriggerConditionData
{
    int journeyNumberCompleted;

    public int JourneyNumberCompleted => journeyNumberCompleted;

    public TriggerCondition TriggerConditionType => TriggerCondition.JourneyCompleted;

    public void SetRemoteData(string remoteDataString) => journeyNumberCompleted = int.Parse(remoteDataString, CultureInfo.InvariantCulture);
}
