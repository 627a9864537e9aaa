using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// The map of a room: blocks in cells of one unit.
public interface ILevelData
{
    RoomSize Size { get; }
    bool HasTile(Vector3 worldPosition);
    bool HasTile(TilePosition tilePosition);
    /// One can stand there: it can be walked on, and nothing is above.
    bool IsForSpawn(TilePosition tilePosition);
    SerializeTile? GetTile(Vector3 worldPosition);
    (int X, int Z) GetTiledPlaneCoordinates(Vector3 worldPosition);
    /// The middle of a cell.
    Vector3 GetAbsolutePosition(TilePosition tilePosition);
    Vector3 GetAbsolutePlanePosition(int tileX, int tileZ);
    /// X and z of the floor.
    Rect GetFlatBounds();
    RoomBounds GetBounds();
    /// The map's own list: copy it before you sort out.
    List<SerializeTile> WalkableTiles { get; }
    RoomBounds GetWalkableBounds();
}
