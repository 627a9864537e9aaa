namespace Brakkel.Battle.Combat;

/// A spear that is thrown. It flies and hits like any other projectile yet.
public class BulletSpearBehaviour : BulletFlyBehaviour;
