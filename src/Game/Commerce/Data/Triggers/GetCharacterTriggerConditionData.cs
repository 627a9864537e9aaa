using Brakkel.Composition;

namespace Brakkel.Commerce;

public class GetCharacterTriggerConditionData : ITriggerConditionData
{
    [Names(Named.Hero)] string cardId = "";

    public string CardId => cardId;

    public TriggerCondition TriggerConditionType => TriggerCondition.GetCharacter;

    public static IEnumerable<string> AllSquadsId => DataHub.Instance.Squads.GetCardsInfoAsDictionary().Keys;

    public void SetRemoteData(string remoteDataString) => cardId = remoteDataString;
}
