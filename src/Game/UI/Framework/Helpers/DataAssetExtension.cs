using Brakkel.Engine;

namespace Brakkel.UI;

public static class DataAssetExtension
{
    /// <summary>Returns a copy of the asset with the same name and values. When the asset is null, logs an error and returns a default one.</summary>
    public static T Clone<T>(this T? asset) where T : DataAsset, new()
    {
        if (asset is not null)
            return (T)asset.Copy();
        Log.Error($"The asset to copy is missing; a default {typeof(T).Name} takes its place.");
        return new();
    }
}
