using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>Lets orbs circle around the squad. An orb damages an enemy each time it starts to touch it.</summary>
public sealed class WitchSquadBuffHandler : ISquadBuffHandler
{
    /// <summary>The number of enemies that one orb can touch at the same time.</summary>
    const int OrbCollisionsBufferSize = 3;
    /// <summary>The orbs' speed is given in degrees per frame, at 60 frames per second.</summary>
    const float FramesPerSecond = 60;
    static readonly int OrbCollisionLayerMask = Layers.Mask(LayerManager.EnemyLayer);

    readonly List<OrbInfo> activeOrbs = [];
    readonly CompositeDisposable disposable = [];
    readonly IVfxService vfxService = ServicesHub.Instance.VfxService;
    readonly IHeroesGroupService heroesGroupService = ServicesHub.Instance.HeroesGroupService;
    readonly Collider[] collisionBuffer = new Collider[OrbCollisionsBufferSize];
    int numCollisionsInBuffer;
    WitchSquadBuff buffData = null!;
    /// <summary>The angle of the first orb, in radians.</summary>
    float angle;
    float heroBaseDamage;

    public WitchSquadBuffHandler() => ServicesHub.Instance.EventsService.CharacterEvents.OnSpawnHero.Subscribe(OnHeroSpawn);

    void OnHeroSpawn(ICharacterManager hero)
    {
        if (UtilsAndHelpers.IsHeroHasBuff<WitchSquadBuff>(hero))
            heroBaseDamage = hero.StatsHandler.AttackDamage;
    }

    public void ApplyBuff(SquadBuffBase entry)
    {
        Reset();
        buffData = (WitchSquadBuff)entry;
        SpawnOrbs();
    }

    void SpawnOrbs()
    {
        if (buffData.OrbTemplate is not { } template || ServicesHub.Instance.LevelService.ActiveLevelController is not { } level)
            return;
        Streams.EveryFrame.Subscribe(_ => OnUpdate()).AddTo(disposable);
        for (int i = 0; i < buffData.OrbsData.Count; i++)
            SpawnOrb(template, level.LevelChildContainer);
        angle = 0;
        UpdatePositions();
    }

    void SpawnOrb(SceneObject template, Transform container)
    {
        var orb = Scenery.Instantiate(template, container);
        activeOrbs.Add(new(orb, orb.GetComponentInChildren<SphereCollider>()!.Radius, []));
    }

    void OnUpdate()
    {
        angle += buffData.OrbsData.Speed * MathF.PI / 180 * FramesPerSecond * Clock.Delta;
        UpdatePositions();
        HandleCollisions();
    }

    void UpdatePositions()
    {
        var centre = heroesGroupService.AveragePosition;
        float at = angle;
        foreach (var orb in activeOrbs)
        {
            orb.SceneObject.Transform.Position = centre + new Vector3(buffData.OrbsData.Radius * MathF.Cos(at), 1, buffData.OrbsData.Radius * MathF.Sin(at));
            at += 2 * MathF.PI / activeOrbs.Count;
        }
    }

    void HandleCollisions()
    {
        foreach (var orb in activeOrbs)
        {
            numCollisionsInBuffer = Physics.OverlapSphere(orb.SceneObject.Transform.Position, orb.CollisionRadius, collisionBuffer, OrbCollisionLayerMask);
            RemoveNonRelevantCollisions(orb);
            DetectNewCollisions(orb);
        }
    }

    void RemoveNonRelevantCollisions(OrbInfo orb)
    {
        for (int i = orb.Collisions.Count - 1; i >= 0; i--)
            if (!CollisionBufferContains(orb.Collisions[i]))
                orb.Collisions.RemoveAt(i);
    }

    void DetectNewCollisions(OrbInfo orb)
    {
        for (int i = 0; i < numCollisionsInBuffer; i++)
            if (!orb.Collisions.Contains(collisionBuffer[i]))
            {
                Hit(collisionBuffer[i]);
                orb.Collisions.Add(collisionBuffer[i]);
            }
    }

    bool CollisionBufferContains(Collider collider) => Array.IndexOf(collisionBuffer, collider, 0, numCollisionsInBuffer) >= 0;

    void Hit(Collider collider)
    {
        var enemy = collider.GetComponentInParent<ICharacterManager>();
        if (!HeroAim.IsValidTarget(enemy, blockedByAimEnemiesAreInvalid: false))
            return;
        enemy.Damage(GetDamage());
        vfxService.PlayVFX(buffData.HitVfx, enemy.SkinHandler.EffectsRoot, checkAll: true);
    }

    int GetDamage() => Numbers.Round(heroBaseDamage * buffData.OrbsData.Damage * 0.01f);

    public void Reset()
    {
        disposable.Clear();
        DestroyAllOrbs();
    }

    void DestroyAllOrbs()
    {
        foreach (var orb in activeOrbs)
            Scenery.Destroy(orb.SceneObject);
        activeOrbs.Clear();
    }
}
