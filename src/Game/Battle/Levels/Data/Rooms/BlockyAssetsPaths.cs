namespace Brakkel.Battle.Levels;

/// The templates of a theme's blocks.
public class BlockyAssetsPaths
{
    public Dictionary<string, string[]> blocks = [];
    public Dictionary<string, FreeFormAssetsPaths> freeFormBlocks = [];
    public Dictionary<string, StretchAssetsPaths> stretchBlocks = [];
}
