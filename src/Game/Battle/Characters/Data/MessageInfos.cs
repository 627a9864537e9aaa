using Brakkel.Composition;

namespace Brakkel.Battle.Characters;

/// Which floating message stands for a change of a character's state.
public class MessageInfos
{
    public CharacterStateType characterState;
    public string messageType = "";

    public static List<string> Messages => DataHub.Instance.Messages.MessageTypes;
}
