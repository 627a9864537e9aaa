using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using R3;

namespace Brakkel.Events;

/// <summary>The events of projectiles that reach a target.</summary>
public sealed class BulletsEvents
{
    readonly Subject<BulletHitDto> bulletCollisionCollider = new();
    readonly Subject<ICharacterManager> characterDodgedBullet = new();

    /// <summary>Raised when a projectile sticks in its target.</summary>
    public event Action<object, BulletPierceTargetType, BulletPierceController>? OnBulletPierced;
    public void HandleBulletPierce(object target, BulletPierceTargetType type, BulletPierceController controller) =>
        OnBulletPierced?.Invoke(target, type, controller);

    public Observable<BulletHitDto> OnBulletCollisionCollider => bulletCollisionCollider.AsObservable();
    public void HitCollider(BulletHitDto bulletHitDto) => bulletCollisionCollider.OnNext(bulletHitDto);

    public Observable<ICharacterManager> OnCharacterDodgedBullet => characterDodgedBullet.AsObservable();
    public void DodgeBullet(ICharacterManager characterManager) => characterDodgedBullet.OnNext(characterManager);
}
