using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Effects;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Combat;

/// Aims a ray at the squad as soon as the attacker winds up, and lets it sweep at his blow.
public sealed class BeamAttackSkill : IAttackSkill
{
    static readonly Curve noCurve = new();

    string projectileType = "";
    /// Around the squad.
    float radiusOffset;
    /// Degrees by which a sweep may be turned.
    float maxAngle;
    float speed;
    float damageRadius;
    float damageInterval;
    float stopAttackDistance;
    string chargeVfx = "";
    string surfaceVfx = "";
    string hitVfx = "";
    string indicationPointVfx = "";
    List<IBuff> buffs = [];

    ICharacterManager characterManager = null!;
    CharacterEvents? characterEvents;
    IDisposable? disposable;
    /// Of the attack in progress.
    BulletBeamBehaviour? beam;

    public string Id => "BeamAttackSkill";
    public bool CanRicochet { get; set; }
    public bool CanGoThrough { get; set; }
    public bool CanBeUsedWithoutTarget => false;
    public bool ShouldGroupAttack { get; private set; }

    public static string[] AllBulletsTypes => DataHub.Instance.Bullets.BulletTypes;
    public static string[] AllFxTypes => DataHub.Instance.Vfx.Ids;

    /// Made of the pattern, which has no owner and no beam.
    public IAttackSkill Copy()
    {
        var copy = (BeamAttackSkill)MemberwiseClone();
        (copy.CanRicochet, copy.CanGoThrough, copy.ShouldGroupAttack) = (false, false, false);
        return copy;
    }

    public void Initialize(CharacterInfo? characterInfo, ICharacterManager sender)
    {
        Dispose();
        (characterManager, characterEvents) = (sender, ServicesHub.Instance.EventsService.CharacterEvents);
        characterEvents.OnAttackTimerElapsed += CharacterEvents_OnAttackTimerElapsed;
        disposable = characterEvents.CharacterDied.Where(c => c == characterManager).Subscribe(_ => TurnBeamOff());
    }

    public void Dispose()
    {
        TurnBeamOff();
        if (characterEvents is null)
            return;
        characterEvents.OnAttackTimerElapsed -= CharacterEvents_OnAttackTimerElapsed;
        characterEvents = null;
        disposable?.Dispose();
    }

    void TurnBeamOff()
    {
        if (beam.Exists())
            beam.TurnObjectOff();
    }

    /// The attacker winds up. He has one beam at a time.
    void CharacterEvents_OnAttackTimerElapsed(object sender, Action? attackAction, float attackSpeed, string? triggerName)
    {
        if (sender != characterManager || beam.Exists())
            return;
        ServicesHub.Instance.VfxService.PlayVFX(chargeVfx, characterManager.SkinHandler.BulletOrigin, checkAll: true);
        CreateBeam();
    }

    void CreateBeam()
    {
        var hub = ServicesHub.Instance;
        if (hub.LevelService.ActiveLevelController is not { } level || hub.AssetServices.Bullet.GetBullet(projectileType, level.LevelChildContainer) is not { } projectile)
            return;
        beam = projectile.GetComponent<BulletBeamBehaviour>()!;
        beam.Initialize(characterManager, null, 0, hitVfx, speed, radiusOffset, maxAngle, noCurve, canRicochet: false, canGoThrough: false, null);
        beam.SetupIndication(indicationPointVfx, OnBeamFinished);
    }

    public void TryAttack(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName) =>
        ActivateDamageBeam(damage, layer);

    public void TryAttackInGroup(ICharacterManager? enemyCharacterManager, Vector3 myPosition, Vector3 targetPosition, int damage, bool isCritical, int layer, string destroyVfxName,
        List<ICharacterManager> group) => throw new NotImplementedException();

    void ActivateDamageBeam(int damage, int layer)
    {
        if (!beam.Exists())
            return;
        beam.SetBeamParameters(damageRadius, damageInterval, stopAttackDistance, surfaceVfx, layer);
        beam.SetStats(Vector3.Zero, noCurve, aimAtRange: true, aimAtPlayer: true, damage, isCritical: false, [], null, isDodged: false);
        beam.AddBuff(buffs);
        beam.ActivateMainBeam();
    }

    /// The next attack may begin.
    void OnBeamFinished()
    {
        beam = null;
        ServicesHub.Instance.EventsService.CharacterEvents.CustomStateFinish(characterManager);
    }
}
