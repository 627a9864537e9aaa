using R3;

namespace Brakkel.UI;

/// <summary>Offers the player the chance to revive a dead squad.</summary>
public interface IReviveOffer
{
    /// <summary>
    /// Emits true when the squad is revived, false when the player declines or the time runs out, and nothing when the player leaves the battle.
    /// </summary>
    Observable<bool> ReviveBought { get; }
    void Show();
}
