using Brakkel.Engine;

namespace Modules.Tarnlet.RewardsPool;

/// <summary>The settings with which a gallery shows a pool of rewards and sells them.</summary>
public class PoolSettings
{
    public int Order;
    public Sprite? Icon;
    public int UnlockPrice;
    public bool IsVisibleInGallery, IsPurchasableInGallery, IsItemsSelectable;
}
