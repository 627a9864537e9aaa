using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.CurrencyPropose;

public interface IBaseShopCellSettings
{
    RewardData? RewardData { get; }
    Sprite? Sprite { get; }
    IStoreItem StoreItem { get; }
    Action<IStoreItem> ProcessPurchase { get; }
}
