using System.Globalization;
using Brakkel.Meta;
using Modules.Injection;

namespace Brakkel.Commerce;

public class PlayerInLocationCondition : ICondition
{
    [Inject] IPlayer player = null!;
    int locationIndexNumber;

    public ConditionType ConditionType => ConditionType.PlayerInLocation;

    public void SetRemoteData(string remoteDataString) => locationIndexNumber = int.Parse(remoteDataString, CultureInfo.InvariantCulture);

    public bool Check() => player.CurrentChapter == locationIndexNumber;
}
