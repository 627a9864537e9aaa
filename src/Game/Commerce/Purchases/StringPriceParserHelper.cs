using System.Globalization;

namespace Brakkel.Commerce;

/// Reads the store's texts, which are written for the player's country.
public static class StringPriceParserHelper
{
    /// What is left of "$4.99" without the number.
    public static string ParseCurrencyFromShopString(string sourceString) =>
        string.Concat(sourceString.Where(static c => !char.IsDigit(c) && c is not ('-' or '|' or ',' or '.')));

    /// The last separator is the decimal one; those before it part thousands.
    public static float ParsePrice(string price)
    {
        int point = price.LastIndexOfAny(['.', ',']);
        string whole = point < 0 ? price : price[..point].Replace(".", "").Replace(",", "") + "." + price[(point + 1)..];
        return float.Parse(whole, NumberStyles.Float, CultureInfo.InvariantCulture);
    }
}
