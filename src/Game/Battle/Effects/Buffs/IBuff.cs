using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// <summary>A status effect. The buffs in the content are patterns, and each character receives its own copy.</summary>
public interface IBuff
{
    /// <summary>Identifies the kind of buff. Used to count, stack and remove buffs.</summary>
    string BuffId { get; }
    /// <summary>Whether the buff has ended. It is removed in the next step.</summary>
    bool IsBuffExpired { get; set; }

    IBuff Copy();
    /// <summary>Starts the effect. appliedBuffsCount tells how many buffs the same spell or hit has already added to this character.</summary>
    void ApplyBuff(ICharacterManager? buffSender, ICharacterManager manager, Transform root, bool isReapply, int appliedBuffsCount);
    /// <summary>Called in each step, with the step's length in seconds.</summary>
    void CustomUpdate(ICharacterManager characterManager, float time);
    void Disable(ICharacterManager manager);
    /// <summary>Called when the same buff is added again while this one is active, unless buffs of this kind can be stacked.</summary>
    void Reset(ICharacterManager manager);
    void DieCharacter(ICharacterManager manager);
}
