using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using R3;

namespace Modules.Tarnlet.CurrencyPropose;

/// <summary>A cell that shows one bundle of the store: its picture, contents and price.</summary>
public class BaseShopCell : Component
{
    [Bound] Button buyButton = null!;
    [Bound] Label costText = null!;
    Image[] mainImages = [];
    CurrencyIconData[] currencyIconsData = [];
    SceneObject? oneCurrencyProposalsRoot, twoCurrencyProposalsRoot;

    IBaseShopCellSettings? settings;
    IStoreManager? storeManager;

    IStoreManager? StoreManager => storeManager ??= Services.GetService<IStoreManager>();
    CurrencyReward[] Currencies => settings?.RewardData?.currencyData ?? [];

    protected override void WhenEnabled() => buyButton.Connect(BuyRequest);
    protected override void WhenDisabled() => buyButton.Disconnect(BuyRequest);
    protected override void WhenDestroyed() => AwaitPrice(false);

    public virtual void Initialize(IBaseShopCellSettings settings)
    {
        this.settings = settings;
        RefreshPrice();
        if (settings.Sprite is not null)
            foreach (var image in mainImages)
                image.Sprite = settings.Sprite;
        foreach (var icon in currencyIconsData)
        {
            var held = Array.Find(Currencies, c => c.type == icon.type);
            icon.dataRoot.Switch(held is not null);
            if (held is not null)
                icon.amount.Write("+" + held.UiRewardText);
        }
    }

    public void SetCurrencyCountProposed(bool isOneCurrency)
    {
        oneCurrencyProposalsRoot.Switch(isOneCurrency);
        twoCurrencyProposalsRoot.Switch(!isOneCurrency);
    }

    /// <summary>Returns the world position of the currency's icon, or zero when the cell has none.</summary>
    public Vector3 GetIconPosition(CurrencyReward reward) =>
        Array.Find(currencyIconsData, i => i.type == reward.type)?.root is { } root ? root.Position : Vector3.Zero;

    /// <summary>Shows the product's own price, or the standard price of its tier until the store has sent the real one.</summary>
    void RefreshPrice()
    {
        var item = settings!.StoreItem;
        costText.Text = item.IsPriceActual ? item.LocalizedPrice : $"{item.TierPrice}$";
        AwaitPrice(!item.IsPriceActual);
    }

    void AwaitPrice(bool awaits)
    {
        if (StoreManager is not { } store)
            return;
        store.ItemDataReceived -= StoreManager_ItemDataReceived;
        if (awaits)
            store.ItemDataReceived += StoreManager_ItemDataReceived;
    }

    void StoreManager_ItemDataReceived(IStoreItem item)
    {
        if (item.Identifier == settings!.StoreItem.Identifier)
            RefreshPrice();
    }

    protected virtual void BuyRequest(Unit click) => settings?.ProcessPurchase(settings.StoreItem);
}
