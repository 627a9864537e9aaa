using Brakkel.Battle.Combat;
using Brakkel.Engine;

namespace Brakkel.Campaign;

/// <summary>Watches a projectile. Projectiles are reused, so it sees many flights.</summary>
sealed class Flight : Component
{
    public Action<Flight>? Ended;

    public IBulletBehaviour? Bullet => field ??= this.GetComponent<IBulletBehaviour>();
    public bool IsNew { get; set; }
    public bool HasHit { get; set; }

    protected override void WhenEnabled() => (IsNew, HasHit) = (true, false);
    protected override void WhenDisabled() => Ended?.Invoke(this);

    /// <summary>Returns what became of the shot, or null when it could no longer hit, because its target had died or the room was left.</summary>
    public Fate? FindFate() => this switch
    {
        { HasHit: true } => Fate.Hit,
        { Bullet: { EnemyCharacterManager: { } target } } when Fighter.IsGone(target) => null,
        { Bullet.CollisionHit: { } hit } => hit.Normal.Y > 0.7f ? Fate.Floor : Fate.Wall,
        { Bullet.WasDestroyed: true } => Fate.Missed,
        _ => null,
    };
}
