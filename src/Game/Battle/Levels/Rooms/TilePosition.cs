namespace Brakkel.Battle.Levels;

/// <summary>The position of a cell in a room.</summary>
public readonly record struct TilePosition(int X, int Y, int Z);
