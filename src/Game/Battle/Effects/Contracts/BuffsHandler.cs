using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Effects;

/// Nothing acts on the character yet.
public sealed class BuffsHandler(ICharacterManager characterManager, ISkinHandler skinHandler) : IBuffsHandler, ICharacterComponent
{
    public ICharacterManager CharacterManager => characterManager;
    public ISkinHandler SkinHandler => skinHandler;

    public void Enable() { }
    public void AddBuff(ICharacterManager? buffSender, IBuff buff, bool isReapply, int addedBuffCount) { }
    public bool HasBuff(string buffName) => false;
    public void DisableBuff(string buffId) { }
}
