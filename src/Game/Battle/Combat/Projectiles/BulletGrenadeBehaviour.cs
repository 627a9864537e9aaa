namespace Brakkel.Battle.Combat;

/// A bomb that is thrown. It flies and hits like any other projectile yet.
public class BulletGrenadeBehaviour : BulletFlyBehaviour;
