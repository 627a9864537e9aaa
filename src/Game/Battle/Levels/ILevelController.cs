using System.Numerics;
using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// The level that stands in the scene.
public interface ILevelController
{
    /// Nobody is left in the present room.
    bool IsLevelCleared { get; }
    ILevelData? CurrentMapData { get; }
    SpellsControllerBase? UltimateController { get; }
    Vector3 LevelEnterPoint { get; }
    Vector3 LevelExitPoint { get; }
    /// For what is spawned into the level and goes with it.
    Transform LevelChildContainer { get; }

    void ToggleGpuHeavyBlocks(bool isOn);
}
