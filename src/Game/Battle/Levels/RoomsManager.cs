using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Builds one room at a time inside the level.
public sealed class RoomsManager(LevelController levelController, WalkingGround navMeshSurface) : IDisposable
{
    readonly BlockyLevel blockyLevel = new();
    readonly ILevelService levelService = ServicesHub.Instance.LevelService;
    BlockyLevelData? blockyLevelData;

    public ILevelData? CurrentMapData => blockyLevelData;

    /// The level's own map, unless another is to be tried.
    public void InstantiateRoom(CurrentLevelData levelData, string? testMap)
    {
        blockyLevelData = new();
        if (string.IsNullOrEmpty(testMap))
            blockyLevelData.LoadFromTextResource(levelData.Location.GetMap(levelData.RoomIndex));
        else
            blockyLevelData.LoadFromFile(testMap);
        var container = new SceneObject("Blocks Container", levelController.Transform).Transform;
        blockyLevel.ReturnBlocksToPool();
        // Its gate warns of what waits behind it.
        bool bossGates = levelService.CurrentLevelData?.Location.IsRoomHasBoss(levelData.RoomIndex + 1) == true;
        blockyLevel.Build(blockyLevelData, levelData.Theme, container, bossGates);
        navMeshSurface.Rebuild();
        ToggleGpuHeavyBlocks(ServicesHub.Instance.Player.DataVo.Quality == 1);
    }

    public void ToggleGpuHeavyBlocks(bool isOn)
    {
        foreach (var block in levelController.GetComponentsInChildren<GpuHeavyBlock>(includeInactive: true))
            block.SceneObject.IsActive = isOn;
    }

    public void Dispose() => blockyLevel.Dispose();
}
