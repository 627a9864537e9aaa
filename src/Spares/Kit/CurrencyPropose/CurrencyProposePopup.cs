using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using R3;

namespace Modules.Tarnlet.CurrencyPropose;

/// <summary>Offers some of the store's bundles that contain a currency, usually when the player has too little of it.</summary>
public class CurrencyProposePopup : Component
{
    static Action? exit;

    Animator? animator;
    /// <summary>The cells of the popup, in the order of the proposals.</summary>
    BaseShopCell[] bundles = [];
    Button? closeButton;
    Label? headerText;
    /// <summary>Covers the screen while the store is processing a purchase.</summary>
    SceneObject? loadingView;

    ICurrencyProposeSettings? settings;
    CellPair[] cells = [];
    IStoreManager? storeManager;

    IStoreManager? StoreManager => storeManager ??= Services.GetService<IStoreManager>();

    public static event Action? OnExit
    {
        add
        {
            StaticState.Register(Forget);
            exit += value;
        }
        remove => exit -= value;
    }

    static void Forget() => exit = null;

    protected override void WhenEnabled() => closeButton.Connect(Close);
    protected override void WhenDisabled() => closeButton.Disconnect(Close);

    public virtual void Initialize(ICurrencyProposeSettings settings)
    {
        this.settings = settings;
        string currency = settings.CurrencyType;
        headerText.Write(settings.FindHeaderText(currency));

        var proposals = settings.GetBankProposeRewardData(currency);
        cells = PairUp(proposals, currency);
        if (cells.Length == 0)
            CustomDebug.LogError($"Cells is null. Not initialized '{currency}'");
        foreach (var (cell, item) in cells)
            cell.Initialize(new BaseShopCellSettings(settings.GetRewardData(item.Identifier), settings.FindProposeUiSprite(item.Identifier), item, PurchaseItem));
        for (int i = 0; i < bundles.Length && i < proposals.Count; i++)
            bundles[i].SetCurrencyCountProposed(proposals[i].currencyData.Length == 1);
    }

    CellPair[] PairUp(List<RewardData> proposals, string currency)
    {
        if (proposals.Count != bundles.Length)
        {
            CustomDebug.LogWarning($"Bundles '{currency}' count {bundles.Length} and reward data {proposals.Count} not euqals. Force hide screen.");
            return [];
        }
        return [.. bundles.Zip(proposals, (bundle, data) => new CellPair(bundle, StoreManager?.GetStoreItem(data.storeId)!)).Where(static p => p.storeItem is not null)];
    }

    public virtual void OnShow() => animator.Appear();
    public virtual void OnHide() => animator.Disappear();

    void Close(Unit click)
    {
        exit?.Invoke();
        OnHide();
    }

    public virtual void PurchaseItem(IStoreItem item)
    {
        loadingView.Switch(true);
        StoreManager?.PurchaseItem(item, result =>
        {
            loadingView.Switch(false);
            return settings?.OnPurchaseComplete?.Invoke(result) ?? false;
        });
    }

    readonly record struct CellPair(BaseShopCell cell, IStoreItem storeItem);
}
