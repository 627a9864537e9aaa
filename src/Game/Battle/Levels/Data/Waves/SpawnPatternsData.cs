using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class SpawnPatternsData : DataAsset
{
    bool onScreenOnly = true;
    /// <summary>Whether the test pattern replaces the enemies of every room.</summary>
    bool useTestPattern;
    SpawnerData? testPattern;
    string defaultAppearIndicatorVfxName = "";

    public bool OnScreenOnly => onScreenOnly;
    public bool UseTestPattern => useTestPattern;
    public SpawnerData? TestPattern => testPattern;
    public string DefaultAppearIndicatorVfxName => defaultAppearIndicatorVfxName;

    public static string[] Vfx => DataHub.Instance.Vfx.Ids;
}
