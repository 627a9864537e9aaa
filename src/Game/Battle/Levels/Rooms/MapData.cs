using System.Numerics;
using Newtonsoft.Json;

namespace Brakkel.Battle.Levels;

/// <summary>The old format of maps, which had no layers. Rooms use <see cref="BlockyLevelData"/> instead.</summary>
public class MapData
{
    public const string PartId = "Part", SpawnId = "Spawn";

    [JsonProperty("width")] int width = 10;
    [JsonProperty("height")] int height = 16;
    [JsonProperty("size")] RoomSize size;
    [JsonProperty("tiles")] List<Tile> tiles = [];
    Tile?[,]? cells;

    [JsonIgnore] public int Width => width;
    [JsonIgnore] public int Height => height;
    [JsonIgnore] public RoomSize Size => size == RoomSize.None ? RoomSize.S : size;

    [JsonIgnore]
    public Tile?[,] Tiles
    {
        get
        {
            if (cells is not null)
                return cells;
            cells = new Tile?[width, height];
            foreach (var tile in tiles)
                if (CheckIndexes(tile.X, tile.Y))
                    cells[tile.X, tile.Y] = tile;
            return cells;
        }
    }

    public List<Tile> GetSpawns() => [.. Placed().Where(IsSpawn)];
    public static bool IsSpawn(Tile? tile) => tile?.Name == SpawnId;
    public string? GetTileName(int x, int y) => CheckIndexes(x, y) ? Tiles[x, y]?.Name : null;
    public bool CheckIndexes(int x, int y) => (uint)x < (uint)width && (uint)y < (uint)height;
    public bool CanFallThere(int x, int y) => CheckIndexes(x, y) && Tiles[x, y] is null;

    public Vector3 GetAbsolutePosition(int tileX, int tileZ) => new(tileX - width * 0.5f + 0.5f, 0, tileZ - height * 0.5f + 0.5f);
    public (int X, int Z) GetTilesCoordinates(Vector3 position) => ((int)MathF.Floor(position.X + width * 0.5f), (int)MathF.Floor(position.Z + height * 0.5f));

    public Tile? GetTileByWorldPosition(Vector3 position)
    {
        var (x, z) = GetTilesCoordinates(position);
        return CheckIndexes(x, z) ? Tiles[x, z] : null;
    }

    public void SetSize(int width, int height)
    {
        if ((width, height) == (this.width, this.height))
            return;
        (this.width, this.height, cells) = (width, height, null);
    }

    /// <summary>Fills the list of tiles from the contents of the cells.</summary>
    public void UpdateTiles() => tiles = [.. Placed()];

    public void Clear()
    {
        tiles.Clear();
        cells = null;
    }

    /// <summary>Returns all tiles, column by column.</summary>
    IEnumerable<Tile> Placed() => Tiles.Cast<Tile?>().OfType<Tile>();
}
