using Brakkel.Engine;

namespace Modules.Tarnlet.RewardsPool;

/// How a gallery shows a pool.
public class PoolSettings
{
    public int Order;
    public Sprite? Icon;
    public int UnlockPrice;
    public bool IsVisibleInGallery, IsPurchasableInGallery, IsItemsSelectable;
}
