using Brakkel.Battle.Characters;
using Brakkel.Composition;

namespace Brakkel.Battle.Combat;

/// What a spell card does in battle. The same one is cast again and again.
public interface ISpell
{
    /// Seconds until it takes effect.
    float CastTime { get; }

    bool CanUse();
    void Initialize();
    void Use();
    /// On one hero; again when it is laid on later squads and in later rooms.
    void Use(ICharacterManager hero, bool isReapply);
    void Dispose();
    void SetRemoteData(SheetRow row);
}
