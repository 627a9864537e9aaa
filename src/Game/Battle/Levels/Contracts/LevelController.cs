using System.Numerics;
using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Sits on the level's template; everything that lasts as long as the level hangs on it.
public class LevelController : Component, ILevelController
{
    public bool IsLevelCleared { get; private set; }
    public ILevelData? CurrentMapData { get; private set; }
    public SpellsControllerBase? UltimateController { get; private set; }
    public Vector3 LevelEnterPoint { get; private set; }
    public Vector3 LevelExitPoint { get; private set; }
    public Transform LevelChildContainer { get; private set; } = null!;

    /// Nothing to switch until a room is built.
    public void ToggleGpuHeavyBlocks(bool isOn) { }
}
