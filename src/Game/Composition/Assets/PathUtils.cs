namespace Brakkel.Composition;

public static class PathUtils
{
    /// From the name of an effect's template.
    public static string GetVfxIdByName(string vfxName) => vfxName.Replace(AssetPaths.Vfxs.PrefixVfxName, "");
}
