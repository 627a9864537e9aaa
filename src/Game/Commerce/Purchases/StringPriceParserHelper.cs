using System.Globalization;

namespace Brakkel.Commerce;

/// <summary>Parses prices from the store, which are texts in the format of the player's country.</summary>
public static class StringPriceParserHelper
{
    /// <summary>Returns the currency of a price, for example "$" for "$4.99".</summary>
    public static string ParseCurrencyFromShopString(string sourceString) =>
        string.Concat(sourceString.Where(static c => !char.IsDigit(c) && c is not ('-' or '|' or ',' or '.')));

    /// <summary>Parses a price without currency. The last separator is the decimal separator; those before it separate thousands.</summary>
    public static float ParsePrice(string price)
    {
        int point = price.LastIndexOfAny(['.', ',']);
        string whole = point < 0 ? price : price[..point].Replace(".", "").Replace(",", "") + "." + price[(point + 1)..];
        return float.Parse(whole, NumberStyles.Float, CultureInfo.InvariantCulture);
    }
}
