using Brakkel.Engine;

namespace Brakkel.UI;

public static class DataAssetExtension
{
    /// Another asset of the same name and values.
    public static T Clone<T>(this T? asset) where T : DataAsset, new()
    {
        if (asset is not null)
            return (T)asset.Copy();
        Log.Error($"The asset to copy is missing; a default {typeof(T).Name} takes its place.");
        return new();
    }
}
