namespace Brakkel.Battle.Combat;

/// An axe that is thrown. It flies and hits like any other projectile yet.
public class BulletAxeBehaviour : BulletFlyBehaviour;
