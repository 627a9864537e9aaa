using System.Diagnostics.CodeAnalysis;
using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Tarnlet;

/// <summary>Formats numbers and times for counters and timers, and gets pictures from asset links.</summary>
public static class ExtensionMethods
{
    /// <summary>One suffix for each factor of 1000.</summary>
    static readonly string[] suffixes = "K M B T aa bb cc dd ee ff gg hh ii jj kk ll mm nn oo pp qq rr ss tt uu vv ww xx yy zz".Split(' ');

    public static string ToShortFormat(this int number, bool isThreeDigits = false) => ((float)number).ToShortFormat(isThreeDigits);

    /// <summary>Formats a number like "1.23M". `isThreeDigits` rounds it to three digits: "123K", "12.3K", "1.23K".</summary>
    public static string ToShortFormat(this float number, bool isThreeDigits = false)
    {
        int times = 0;
        for (; number >= 1000 && float.IsFinite(number); times++)
            number *= 0.001f;
        string suffix = times == 0 ? "" : suffixes[times - 1];
        if (isThreeDigits && number > 10)
            return number > 100 ? $"{number:F0}{suffix}" : $"{number:F1}{suffix}";
        return times == 0 ? $"{number:F0}" : $"{number:0.##}{suffix}";
    }

    /// <summary>Formats a time with its two largest units: "1d:1h", "1h:2m", "1m:5s", "9s".</summary>
    public static string ToTimeString(this long seconds)
    {
        var (minutes, hours, days) = (seconds / 60, seconds / 3600, seconds / 86400);
        return days > 0 ? $"{days}d:{hours % 24}h"
            : hours > 0 ? $"{hours}h:{minutes % 60}m"
            : minutes > 0 ? $"{minutes}m:{seconds % 60}s"
            : $"{seconds}s";
    }

    [return: NotNullIfNotNull(nameof(array))]
    public static T[]? Add<T>(this T[]? array, T item) => array is null ? null : [.. array, item];

    public static bool IsSorted<T>(this IReadOnlyList<T> list, Comparison<T> comparison)
    {
        for (int i = 1; i < list.Count; i++)
            if (comparison(list[i - 1], list[i]) > 0)
                return false;
        return true;
    }

    public static bool IsValid(this AssetLink link) => link.assetGUID.Length > 0;

    /// <summary>Returns null when the link leads to nothing, or to something that isn't a picture.</summary>
    public static Sprite? GetSprite(this AssetLink link) => link.GetAsset() as Sprite;

    public static void GetSpriteAsync(this AssetLink link, Action<Sprite?> callback) => link.GetAssetAsync(asset => callback(asset as Sprite));

    public static void SetAlpha(this Image image, float alpha) => image.Alpha = alpha;
}
