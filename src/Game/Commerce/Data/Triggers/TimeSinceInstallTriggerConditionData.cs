using System.Globalization;

namespace Brakkel.Commerce;

public class TimeSinceInstallTriggerConditionData : ITriggerConditionData
{
    int timeSinceInstallInHours;

    public int TimeSinceInstallInHours => timeSinceInstallInHours;

    public TriggerCondition TriggerConditionType => TriggerCondition.TimeSineInstall;

    public void SetRemoteData(string remoteDataString) => timeSinceInstallInHours = int.Parse(remoteDataString, CultureInfo.InvariantCulture);
}
