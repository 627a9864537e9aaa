using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.CurrencyPropose;

public sealed record BaseShopCellSettings(RewardData? RewardData, Sprite? Sprite, IStoreItem StoreItem, Action<IStoreItem> ProcessPurchase) : IBaseShopCellSettings;
