namespace Brakkel.Commerce;

public class HasCardCondition : ICondition
{
    string cardId = "";

    public ConditionType ConditionType => ConditionType.HasCard;

    public void SetRemoteData(string remoteDataString) => cardId = remoteDataString;
}
