using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// <summary>The type of floating message that is shown when something happens to a character.</summary>
public class MessageInfos
{
    public CharacterStateType characterState;
    public string messageType = "";

    public static List<string> Messages => DataHub.Instance.Messages.MessageTypes;
}
