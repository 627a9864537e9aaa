namespace Brakkel.Meta;

/// The record that the game now plays with; true when there was none to load.
public readonly record struct LoadedData(GameDataVo GameDataVo, bool IsDefaultData);
