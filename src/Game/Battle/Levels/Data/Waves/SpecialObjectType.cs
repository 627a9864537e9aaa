namespace Brakkel.Battle.Levels;

public enum SpecialObjectType { None, LootObject }
