namespace Brakkel.Battle.Combat;

public enum EBulletType { Bullet = 1, Grenade, Axe, Arrow, IceNeedle, Spear, Beam }
