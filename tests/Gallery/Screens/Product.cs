using System.Globalization;
using Modules.General.Abstraction;

namespace Brakkel.Gallery;

/// <summary>Something that a store sells for dollars.</summary>
sealed record Product(float TierPrice) : IStoreItem
{
    public string Identifier => "product";
    public string ProductId => Identifier;
    public string LocalizedPrice => "$" + RealPrice;
    public string RealPrice => TierPrice.ToString(CultureInfo.InvariantCulture);
    public bool IsPriceActual => true;
    public event Action<IStoreItem>? DataReceived { add { } remove { } }
}
