namespace Brakkel.Battle.Levels;

/// <summary>The templates of a theme's blocks.</summary>
public class BlockyAssetsPaths
{
    public Dictionary<string, string[]> blocks = [];
    public Dictionary<string, FreeFormAssetsPaths> freeFormBlocks = [];
    public Dictionary<string, StretchAssetsPaths> stretchBlocks = [];
}
