using R3;

namespace Brakkel.UI;

/// Offers to bring a lost squad back. Stands in until the offer has its screen: nobody is brought back.
public class UiViewRevivePresenter : UiPresenter
{
    protected readonly Subject<bool> reviveBought = new();

    /// True when the squad is back, false when the player has given up.
    public Observable<bool> ReviveBought => reviveBought;

    public virtual void Show() => reviveBought.OnNext(false);
}
