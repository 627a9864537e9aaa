using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>All blocks that rooms are built from, and their templates in each theme.</summary>
public class BlocksInfoData : DataAsset
{
    Dictionary<string, BlockInfo> blocks = [];
    Dictionary<string, EnvironmentBlockInfo> environmentBlocks = [];
    string environmentTopBlock = "";
    string environmentSideBlock = "";
    string environmentBottomBlock = "";
    public bool CheckAo;
    /// <summary>Blocks that don't count as floor, so that no painted shadow falls on them.</summary>
    public string[] EmptyBlocksForAo = [];
    public string ExitId = "", BossExitId = "";
    public Vector3 JiggleScale, JiggleRotation;
    public float NoiseMapStep = 10, NoiseMapThreshold = 0.5f;
    public string assetsPath = "/Resources/Prefabs/Locations";
    Dictionary<string, BlockyAssetsPaths> blocksAssetsPaths = [];

    public string EnvironmentTopBlock => environmentTopBlock;
    public string EnvironmentSideBlock => environmentSideBlock;
    public string EnvironmentBottomBlock => environmentBottomBlock;

    public string[] ThemesIds => [.. blocksAssetsPaths.Keys];
    public string[] EnvironmentBlocksIds => [.. environmentBlocks.Keys];

    public BlockInfo? GetBlockInfo(string? name) => string.IsNullOrEmpty(name) ? null : blocks.GetValueOrDefault(name);
    public EnvironmentBlockInfo? GetEnvironmentBlockInfo(string? name) => string.IsNullOrEmpty(name) ? null : environmentBlocks.GetValueOrDefault(name);
    public BlockyAssetsPaths? GetContentPaths(string theme) => blocksAssetsPaths.GetValueOrDefault(theme);

    public string[] GetVisibleBlockIds() => [.. blocks.Where(b => !b.Value.hidden).Select(b => b.Key).Order(StringComparer.Ordinal)];
}
