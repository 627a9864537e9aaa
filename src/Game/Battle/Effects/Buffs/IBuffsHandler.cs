using Brakkel.Battle.Characters;

namespace Brakkel.Battle.Effects;

/// <summary>The status effects on one character.</summary>
public interface IBuffsHandler
{
    void AddBuff(ICharacterManager? buffSender, IBuff buff, bool isReapply, int addedBuffCount);
    bool HasBuff(string buffName);
    void DisableBuff(string buffId);
}
