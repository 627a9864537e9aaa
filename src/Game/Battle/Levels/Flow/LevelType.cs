namespace Brakkel.Battle.Levels;

public enum LevelType { Campaign, Farm, Event }
