using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Battle.Effects;

/// A status effect. Content holds patterns; what acts on a character is always a copy of its own.
public interface IBuff
{
    /// Of the kind: stacking and removal go by it.
    string BuffId { get; }
    /// An expired one is dropped with the next step.
    bool IsBuffExpired { get; set; }

    IBuff Copy();
    /// The same use may reach several characters; the count tells how many before this one.
    void ApplyBuff(ICharacterManager? buffSender, ICharacterManager manager, Transform root, bool isReapply, int appliedBuffsCount);
    /// With each step, and its length.
    void CustomUpdate(ICharacterManager characterManager, float time);
    void Disable(ICharacterManager manager);
    /// Offered again while it already acts.
    void Reset(ICharacterManager manager);
    void DieCharacter(ICharacterManager manager);
}
