using System.Numerics;
using Brakkel.Battle.Effects;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>All kinds of zones on one floor, with enemies in those that cause damage. New zones follow when they have ended.</summary>
sealed class ZonesScene : GalleryScene
{
    const float LifeTime = 5;

    public override string Name => "Zones: dome, swamp, fire and sprout";

    public override void Open()
    {
        LevelStage.Open();
        LevelStage.Start(0, 5);
        LevelStage.Call("Archer");
        Lay();
    }

    static void Lay()
    {
        var centre = ServicesHub.Instance.HeroesGroupService.AveragePosition;
        Make<ContinuousZone>("Shield", centre).Initialize(LayerManager.PlayerLayer, LifeTime, radiusMultiplier: 1);
        Make<ContinuousBuffDamageZone>("Swamp", centre + new Vector3(-2.5f, 0, 5)).Initialize(5, LayerManager.EnemyLayer, LifeTime);
        Make<ContinuousBuffDamageZone>("Fire", centre + new Vector3(2.5f, 0, 5)).Initialize(5, LayerManager.EnemyLayer, LifeTime);
        Make<SquadBuffAttackSpeedZone>("Sprout", centre + new Vector3(0, 0, 8.5f)).Initialize(null, LifeTime);
        foreach (float x in (float[])[-2.5f, 2.5f])
            ServicesHub.Instance.EnemyService.EnemySpawn("Brute", centre + new Vector3(x, 0, 5), needGenerateEvent: true);
        Tweens.After(LifeTime + 4, Lay);
    }

    static T Make<T>(string name, Vector3 at) where T : Component =>
        Scenery.Instantiate(Assets.Load<SceneObject>("Prefabs/Zones/Zones_" + name)!, at, Quaternion.Identity).GetComponent<T>()!;
}
