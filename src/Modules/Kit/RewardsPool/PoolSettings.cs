using Brakkel.Engine;

namespace Modules.Tarnlet.RewardsPool;

/// <summary>How a gallery shows a pool.</summary>
public class PoolSettings
{
    public int Order;
    public Sprite? Icon;
    public int UnlockPrice;
    public bool IsVisibleInGallery, IsPurchasableInGallery, IsItemsSelectable;
}
