using System.Numerics;

namespace Brakkel.Battle.Levels;

/// Remembers from which sides enemies have come: six sectors around the squad, the first from the right towards ahead.
public sealed class SpawnSectorsHandler
{
    const int SpawnSectorsCount = 6;
    const float SpawnSectorAngle = MathF.PI / 3;

    readonly bool[] usedSpawnSectors = new bool[SpawnSectorsCount];

    /// Of a place as seen from the squad.
    public int GetPositionSector(Vector3 position)
    {
        float angle = MathF.Atan2(position.Z, position.X);
        if (angle < 0)
            angle += 2 * MathF.PI;
        // A hair below the first sector rounds up to the full circle.
        return (int)MathF.Floor(angle / SpawnSectorAngle) % SpawnSectorsCount;
    }

    public void UseSector(Vector3 position) => usedSpawnSectors[GetPositionSector(position)] = true;
    public bool IsSectorUsed(Vector3 position) => usedSpawnSectors[GetPositionSector(position)];
    public void Clear() => Array.Clear(usedSpawnSectors);
}
