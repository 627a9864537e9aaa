namespace Brakkel.Battle.Characters;

public enum DamageType { None, Fire, Freeze, Lightning, DamageZone }
