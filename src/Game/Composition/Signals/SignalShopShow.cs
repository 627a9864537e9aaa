using Brakkel.UI;

namespace Brakkel.Composition;

/// <summary>Asks to open the shop at one of its sections.</summary>
public readonly record struct SignalShopShow(EShopSections ShopSection);
