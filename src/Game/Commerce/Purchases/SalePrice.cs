using Modules.General.Abstraction;

namespace Brakkel.Commerce;

/// What something costs in a sale, what it would cost otherwise, and how many per cent that saves.
public readonly record struct SalePrice(string Price, string FullPrice, string Discount)
{
    const int DiscountStep = 5;

    /// Without a product at the full price, that is twice the usual one.
    public static SalePrice Of(IStoreItem? sale, IStoreItem? full, IStoreItem? usual)
    {
        string fullText = full is null ? $"{usual.GetCustomCurrency()} {usual.GetMultipliedPrice(2)}" : full.GetCustomLocalizedPrice();
        float price = sale.GetCustomPrice(), fullPrice = full is null ? usual.GetCustomPrice() * 2 : full.GetCustomPrice();
        return new(sale.GetCustomLocalizedPrice(), fullText, DiscountOf(price, fullPrice));
    }

    /// In steps of five per cent.
    public static string DiscountOf(float price, float fullPrice) =>
        $"{(fullPrice > 0 ? DiscountStep * MathF.Round((1 - price / fullPrice) * 100 / DiscountStep) : 0)}%";
}
