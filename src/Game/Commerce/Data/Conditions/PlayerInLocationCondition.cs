using System.Globalization;

namespace Brakkel.Commerce;

public class PlayerInLocationCondition : ICondition
{
    int locationIndexNumber;

    public ConditionType ConditionType => ConditionType.PlayerInLocation;

    public void SetRemoteData(string remoteDataString) => locationIndexNumber = int.Parse(remoteDataString, CultureInfo.InvariantCulture);
}
