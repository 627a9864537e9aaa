using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Brakkel.Commerce;

/// A product of the pretended store, from a row of its list.
public sealed class StoreItem(SheetRow row) : IStoreItem
{
    public string Identifier => row.Key;
    public string ProductId { get; } = row.GetString("ProductId");
    public float TierPrice { get; } = float.Parse(row.GetString("TierPrice"), CultureInfo.InvariantCulture);
    public string LocalizedPrice { get; private set; } = "";
    public string RealPrice { get; private set; } = "";
    public bool IsPriceActual { get; private set; }

    /// What the store's window shows of it.
    public string TitleKey { get; } = row.GetString("Title");
    public Sprite? Picture { get; } = Assets.Load<Sprite>(row.GetString("Picture"));

    public event Action<IStoreItem>? DataReceived;

    internal void ReceivePrice()
    {
        (LocalizedPrice, RealPrice, IsPriceActual) = (row.GetString("LocalizedPrice"), row.GetString("RealPrice"), true);
        DataReceived?.Invoke(this);
    }
}
