using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Enemies;

/// <summary>Lets a meteor fall on the object, and waits for the impact.</summary>
public sealed class EnemyTntMeteor : EnemyAction
{
    TreeStatus currentTaskStatus;

    protected override void WhenStarted()
    {
        currentTaskStatus = TreeStatus.Running;
        if (DataHub.Instance.InteractiveLevelObjectsData.TntMeteorSpell is not ProjectileSpell spell)
        {
            currentTaskStatus = TreeStatus.Success;
            return;
        }
        spell.Initialize();
        spell.SpellUsedFromCharacter(Enemy);
        ServicesHub.Instance.EventsService.BulletsEvents.OnBulletCollisionCollider.Where(hit => hit.BulletGo == spell.Projectile).Take(1)
            .Subscribe(_ => currentTaskStatus = TreeStatus.Success).AddTo(Enemy);
    }

    protected override TreeStatus Tick() => currentTaskStatus;
}
