using Brakkel.Battle.Characters;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Damages characters, gives them its buff, or does both, when they enter and then at regular intervals while they stay.</summary>
public sealed class ContinuousBuffDamageZone : BuffDamageZone
{
    [Bound] SphereCollider colliderDamage = null!;
    float intervalSeconds;
    bool isReapply;
    bool isBuffApplicableToBoss = true;
    bool applyDamage = true;
    /// <summary>Whether the damage is a percentage of the base health of the character's kind instead of an absolute value.</summary>
    bool useDealDamageAsPercentsOfHealth;
    IDisposable? disposableDamageTimer;

    public float ColliderRadius => colliderDamage.Radius;

    public override void Activate() => disposableDamageTimer = Streams.Interval(intervalSeconds).Subscribe(_ => Strike()).AddTo(this);
    public override void DeActivate() => disposableDamageTimer?.Dispose();

    void Strike()
    {
        foreach (var inside in Physics.OverlapSphere(Transform.Position, colliderDamage.Radius, layerDamage))
            ApplyZoneEffect(inside.GetComponentInParent<ICharacterManager>(), inside.SceneObject);
    }

    protected override void WhenTriggerEntered(Collider other)
    {
        int wanted = characterManager is { IsHero: false } ? LayerManager.PlayerLayer : LayerManager.EnemyLayer;
        if (other.SceneObject.Layer == wanted)
            ApplyZoneEffect(other.GetComponentInParent<ICharacterManager>(), other.SceneObject);
    }

    void ApplyZoneEffect(ICharacterManager? enemyCharacterManager, SceneObject enemyHit)
    {
        if (enemyCharacterManager is null || !enemyCharacterManager.Root.Exists())
            return;
        TryApplyBuff(enemyCharacterManager);
        TryApplyDamage(enemyCharacterManager, enemyHit);
    }

    void TryApplyBuff(ICharacterManager chManager)
    {
        if (buff is not null && (chManager.IsHero || (!chManager.IsGone() && (isBuffApplicableToBoss || chManager.CharacterInfo is not EnemyInfo { IsBoss: true }))))
            chManager.BuffsHandler.AddBuff(characterManager, buff, isReapply, 0);
    }

    void TryApplyDamage(ICharacterManager chm, SceneObject enemyHit)
    {
        if (!applyDamage || !chm.Root.Exists())
            return;
        bool isCritical = false;
        characterManager?.AttackController.CalculateDamage(out isCritical, chm);
        int amount = useDealDamageAsPercentsOfHealth ? damage * chm.CharacterInfo.BaseStats.hp / 100 : damage;
        var away = (chm.Root.Transform.Position - Transform.Position).Flat().Normalized();
        EventsService.CharacterEvents.DamageCharacter(new(characterManager, chm, amount, isCritical, away, pushParameters, enemyHit, DamageType.DamageZone, isImpaled: false));
    }
}
