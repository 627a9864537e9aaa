namespace Brakkel.Battle.Levels;

/// A cell of a room.
public readonly record struct TilePosition(int X, int Y, int Z);
