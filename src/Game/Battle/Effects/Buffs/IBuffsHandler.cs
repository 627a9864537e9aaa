using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Effects;

/// The status effects on one character.
public interface IBuffsHandler
{
    void AddBuff(ICharacterManager? buffSender, IBuff buff, bool isReapply, int addedBuffCount);
    bool HasBuff(string buffName);
    void DisableBuff(string buffId);
}
