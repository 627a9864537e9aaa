namespace Brakkel.Battle.Combat;

/// Holds a projectile that sticks in what it has hit.
public class BulletPierceController;
