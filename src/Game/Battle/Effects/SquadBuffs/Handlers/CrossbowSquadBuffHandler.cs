using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Regularly lets a volley of arrows rain on a random enemy, preferably a huge one. Arrows in flight turn to the newest target.</summary>
public sealed class CrossbowSquadBuffHandler : ISquadBuffHandler
{
    /// <summary>The timers of the volleys and of the individual arrows.</summary>
    readonly CompositeDisposable disposable = [];
    readonly IEnemyService enemyService = ServicesHub.Instance.EnemyService;
    CrossbowSquadBuff buffData = null!;
    ICharacterManager? target;
    float heroBaseDamage;

    public CrossbowSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.OnSpawnHero.Subscribe(OnHeroSpawn);

    void OnHeroSpawn(ICharacterManager hero)
    {
        if (UtilsAndHelpers.IsHeroHasBuff<CrossbowSquadBuff>(hero))
            heroBaseDamage = hero.StatsHandler.AttackDamage;
    }

    public void ApplyBuff(SquadBuffBase entry)
    {
        disposable.Clear();
        buffData = (CrossbowSquadBuff)entry;
        ScheduleRegularSpawn();
    }

    void ScheduleRegularSpawn() => Streams.Interval(buffData.ArrowsData.Delay).Subscribe(_ => SpawnArrows()).AddTo(disposable);

    void SpawnArrows()
    {
        if (enemyService.Enemies.Count == 0)
            return;
        var candidates = enemyService.Enemies.FindAll(static e => HeroAim.IsValidTarget(e, blockedByAimEnemiesAreInvalid: false));
        var huge = candidates.FindAll(static e => e.CharacterInfo is EnemyInfo { IsHugeEnemy: true });
        target = (huge.Count > 0 ? huge : candidates).RandomObject();
        SpawnArrow();
        for (int i = 1; i < buffData.ArrowsData.Count; i++)
            ScheduleArrowSpawn(buffData.ArrowsData.ArrowDelay * i);
    }

    void ScheduleArrowSpawn(float delay) => Streams.Timer(delay).Subscribe(_ => SpawnArrow()).AddTo(disposable);

    void SpawnArrow()
    {
        if (!FindTarget(out var lastTargetPosition) || buffData.ArrowTemplate is not { } template
            || ServicesHub.Instance.LevelService.ActiveLevelController is not { } level)
            return;
        var offset = RandomizeVectorXZ(buffData.InitialOffset, buffData.RandomizeOffset);
        var initialPosition = lastTargetPosition + offset;
        var arrow = Scenery.Instantiate(template, initialPosition, Angles.Look(-offset), level.LevelChildContainer);
        Tweens.Float(0, 1, offset.Length() / buffData.ArrowsData.Speed, Fly).Eased(Ease.Linear).TiedTo(arrow).WhenCompleted(Strike);

        void Fly(float share)
        {
            if (FindTarget(out var now))
                lastTargetPosition = now;
            var way = lastTargetPosition - arrow.Transform.Position;
            arrow.Transform.Position = Vector3.Lerp(initialPosition, lastTargetPosition, share);
            if (!way.IsAt(Vector3.Zero))
                arrow.Transform.Rotation = Angles.Look(way);
        }

        void Strike()
        {
            if (FindTarget(out _))
            {
                target.Damage(GetDamage());
                ServicesHub.Instance.VfxService.PlayVFX(buffData.HitVfx, target.SkinHandler.EffectsRoot, checkAll: true);
            }
            Scenery.Destroy(arrow);
        }
    }

    /// <summary>Gets the target's position. Returns false when the target no longer exists.</summary>
    [MemberNotNullWhen(true, nameof(target))]
    bool FindTarget(out Vector3 position)
    {
        bool isThere = target is not null && target.Root.Exists();
        position = isThere ? target!.Root.Transform.Position : default;
        return isThere;
    }

    static Vector3 RandomizeVectorXZ(Vector3 offset, float spread) =>
        offset + new Vector3((0.5f - Luck.Value) * spread, 0, (0.5f - Luck.Value) * spread);

    int GetDamage() => Numbers.Round(heroBaseDamage * buffData.ArrowsData.Damage * 0.01f);

    /// <summary>Stops the volleys. Arrows that are already flying still hit.</summary>
    public void Reset() => disposable.Clear();
}
