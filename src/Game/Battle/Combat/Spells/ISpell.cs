using Brakkel.Battle.Characters;
using Brakkel.Composition;

namespace Brakkel.Battle.Combat;

/// <summary>What a spell card does in battle. The same object is used for all casts of the spell.</summary>
public interface ISpell
{
    /// <summary>The seconds from the cast until the spell takes effect.</summary>
    float CastTime { get; }

    bool CanUse();
    void Initialize();
    void Use();
    /// <summary>Applies a permanent spell to one hero. isReapply is true for heroes that join later, and for all heroes in later rooms.</summary>
    void Use(ICharacterManager hero, bool isReapply);
    void Dispose();
    void SetRemoteData(SheetRow row);
}
