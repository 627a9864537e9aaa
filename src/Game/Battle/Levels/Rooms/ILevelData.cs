using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The map of a room, which consists of blocks in cells of one unit.</summary>
public interface ILevelData
{
    RoomSize Size { get; }
    bool HasTile(Vector3 worldPosition);
    bool HasTile(TilePosition tilePosition);
    /// <summary>Returns whether a character can stand on this tile, because it is walkable and has nothing above it.</summary>
    bool IsForSpawn(TilePosition tilePosition);
    SerializeTile? GetTile(Vector3 worldPosition);
    (int X, int Z) GetTiledPlaneCoordinates(Vector3 worldPosition);
    /// <summary>Returns the centre of a cell.</summary>
    Vector3 GetAbsolutePosition(TilePosition tilePosition);
    Vector3 GetAbsolutePlanePosition(int tileX, int tileZ);
    /// <summary>Returns the bounds of the whole map, as x and z.</summary>
    Rect GetFlatBounds();
    RoomBounds GetBounds();
    /// <summary>The walkable tiles. Copy the list before you remove anything, because it belongs to the map.</summary>
    List<SerializeTile> WalkableTiles { get; }
    RoomBounds GetWalkableBounds();
}
