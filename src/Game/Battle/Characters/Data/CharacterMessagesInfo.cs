using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

public class CharacterMessagesInfo : DataAsset
{
    List<MessageInfos> characterInfos = [];

    public string? GetMessageIdByCharacterState(CharacterStateType state) =>
        characterInfos.Find(i => i.characterState == state)?.messageType;
}
