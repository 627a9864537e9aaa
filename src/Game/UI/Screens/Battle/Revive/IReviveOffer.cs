using R3;

namespace Brakkel.UI;

/// Offers to bring a lost squad back.
public interface IReviveOffer
{
    /// Once for each showing: true when the squad is back, false when the player has given up.
    Observable<bool> ReviveBought { get; }
    void Show();
}
