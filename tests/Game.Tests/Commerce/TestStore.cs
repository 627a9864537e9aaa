using Modules.General.Abstraction;

namespace Brakkel.Tests.Commerce;

/// <summary>A store that sells every product whose name ends with its price: an underscore, and the price in cents.</summary>
sealed class TestStore : IStoreManager
{
    public sealed record Item(string Identifier) : IStoreItem
    {
        public string ProductId => Identifier;
        public float TierPrice { get; } = int.Parse(Identifier.Split('_')[^1]) / 100f;
        public string LocalizedPrice { get; init; } = "";
        public string RealPrice { get; init; } = "";
        public bool IsPriceActual => RealPrice.Length > 0;
        public event Action<IStoreItem>? DataReceived { add { } remove { } }
    }

    readonly List<Func<IPurchaseItemResult, bool>> listeners = [];

    public bool IsInitialized { get; set; } = true;
    /// <summary>The result of the next purchases.</summary>
    public PurchaseItemResultCode Answer { get; set; }
    public IReadOnlyList<IStoreItem> StoreItems => [];
    public event Action<IStoreItem>? ItemDataReceived { add { } remove { } }

    public IStoreItem? GetStoreItem(string identifier) => char.IsDigit(identifier.LastOrDefault()) ? new Item(identifier) : null;

    public void Buy(string identifier) => PurchaseItem(GetStoreItem(identifier)!);

    public void PurchaseItem(IStoreItem item, Func<IPurchaseItemResult, bool>? callback = null, string payload = "")
    {
        var result = new PurchaseItemResult(item, Answer);
        listeners.ToList().ForEach(l => l(result));
        callback?.Invoke(result);
    }

    public void AddPurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener) => listeners.Add(listener);
    public void RemovePurchaseCompleteListener(Func<IPurchaseItemResult, bool> listener) => listeners.Remove(listener);
}
