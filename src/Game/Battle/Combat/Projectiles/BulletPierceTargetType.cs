namespace Brakkel.Battle.Combat;

public enum BulletPierceTargetType { None, Environment = 2, Character, Hero }
