namespace Brakkel.Composition;

public static class PathUtils
{
    static readonly Dictionary<string, string> knownIds = [];

    /// From the name of an effect's template. Clips ask for the same few with every blow.
    public static string GetVfxIdByName(string vfxName) =>
        knownIds.TryGetValue(vfxName, out var id) ? id : knownIds[vfxName] = vfxName.Replace(AssetPaths.Vfxs.PrefixVfxName, "");
}
