namespace Brakkel.Meta;

/// <summary>The data that the game now uses. `IsDefaultData` tells that it is the data of a new player and doesn't come from a save.</summary>
public readonly record struct LoadedData(GameDataVo GameDataVo, bool IsDefaultData);
