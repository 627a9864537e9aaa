using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

public class CharacterMessagesInfo : DataAsset
{
    List<MessageInfos> characterInfos = [];

    public string? GetMessageIdByCharacterState(CharacterStateType state)
    {
        foreach (var info in characterInfos)
            if (info.characterState == state)
                return info.messageType;
        return null;
    }
}
