namespace Brakkel.Battle.Combat;

public enum BulletPierceRotationType { None, ToCenter, RandomInCurrentRotation, RandomInStartRotation }
