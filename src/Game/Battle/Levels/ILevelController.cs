using System.Numerics;
using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The level in the scene.</summary>
public interface ILevelController
{
    /// <summary>Whether all enemies in the current room are dead.</summary>
    bool IsLevelCleared { get; }
    ILevelData? CurrentMapData { get; }
    SpellsControllerBase? UltimateController { get; }
    Vector3 LevelEnterPoint { get; }
    Vector3 LevelExitPoint { get; }
    /// <summary>The parent of everything that is spawned during the level and removed together with it.</summary>
    Transform LevelChildContainer { get; }

    void ToggleGpuHeavyBlocks(bool isOn);
}
