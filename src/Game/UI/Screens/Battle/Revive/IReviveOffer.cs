using R3;

namespace Brakkel.UI;

/// <summary>Offers the player the chance to revive a dead squad.</summary>
public interface IReviveOffer
{
    /// <summary>Emits once each time the offer is shown: true when the squad is revived, false when the player declines.</summary>
    Observable<bool> ReviveBought { get; }
    void Show();
}
