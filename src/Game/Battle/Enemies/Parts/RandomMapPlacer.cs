using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Finds random positions in the current room, for enemies that wander around.</summary>
public sealed class RandomMapPlacer(ILevelService levelService)
{
    readonly ILevelData? currentMapData = levelService.ActiveLevelController?.CurrentMapData;

    public Vector3 GetRandomPlace(Transform transform, IMovementSkill movementSkill) => GetRandomPointOnNavMesh();

    public Vector3 GetRandomPointOnNavMesh()
    {
        var (min, max) = currentMapData?.GetBounds() ?? default;
        return NavMeshHelper.GetPointOnNavMesh(new(Luck.Range(min.X, max.X), Luck.Range(min.Y, max.Y), Luck.Range(min.Z, max.Z)));
    }

    /// <summary>Returns a random position nearby. Its distance along each axis lies between `min` and `max`.</summary>
    public Vector3 GetRandomPointInArea(Vector3 position, float min, float max)
    {
        float x = Draw(), z = Draw();
        return NavMeshHelper.GetPointOnNavMesh(position + new Vector3(x, 0, z));

        float Draw() => Luck.Range(min, max) * (Luck.Value < 0.5f ? -1 : 1);
    }

    public bool CheckTileAvailability(Vector3 position) => NavMeshHelper.OnSurface(position);
}
