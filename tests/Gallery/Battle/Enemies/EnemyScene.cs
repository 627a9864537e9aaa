using System.Numerics;
using Brakkel.Battle.Enemies;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// A squad in a room, and enemies that come again whenever all are beaten.
abstract class EnemyScene(string title, string[] heroes, params string[] kinds) : GalleryScene
{
    public override string Name => $"Enemies: {title}";
    public override float BestMoment => 5;

    protected virtual float Distance => 7;

    public override void Open()
    {
        Luck.Seed(3);
        LevelStage.Open();
        LevelStage.Start(0, 5);
        LevelStage.Call(heroes);
        new SceneObject("Waves").AddComponent<Waves>().Send(kinds, Distance);
    }

    sealed class Waves : Component
    {
        const float Pause = 1;

        string[] kinds = [];
        float wait = Pause, distance;
        int coming;

        static IEnemyService Enemies => ServicesHub.Instance.EnemyService;

        public void Send(string[] kinds, float distance) => (this.kinds, this.distance) = (kinds, distance);

        protected override void WhenStepped()
        {
            if (coming > 0 || Enemies.Enemies.Count > 0 || (wait -= Clock.Step) > 0)
                return;
            wait = Pause;
            coming = kinds.Length;
            for (int i = 0; i < kinds.Length; i++)
                Enemies.DelayedEnemySpawn(ServicesHub.Instance.HeroesGroupService.AveragePosition + (distance * Vector3.UnitZ).Turned((i - (kinds.Length - 1) / 2f) * 24), kinds[i], _ => coming--);
        }
    }
}

sealed class MeleeScene() : EnemyScene("fall in and chase", ["Archer"], "Grunt", "Grunt", "Rattler", "Grunt", "Rattler");
sealed class ShootingScene() : EnemyScene("archers keep their distance", ["Warrior"], "Slinger", "SkeletonArcher", "Wisp");
sealed class ChargeScene() : EnemyScene("charges", ["Archer"], "Bull", "Bull");
sealed class KamikazeScene() : EnemyScene("those who blow up", ["Archer"], "Huffstool", "Huffstool", "Huffstool");
sealed class SummonerScene() : EnemyScene("callers", ["Archer"], "Caller", "Bulwark");
sealed class ObjectsAroundScene() : EnemyScene("barrel and sewing box", ["Archer"], "TntBarrel", "MedKit") { protected override float Distance => 2; }
sealed class MeleeHeroScene() : EnemyScene("melee heroes leave and rejoin", ["Warrior", "Archer"], "Grunt", "Grunt", "Grunt");
sealed class OgreScene() : EnemyScene("Grumbletum", ["Archer", "Warrior"], "OgreBoss");
sealed class GlowhoardScene() : EnemyScene("King Glowhoard", ["Archer", "Warrior"], "Glowhoard");
sealed class SnufferScene() : EnemyScene("Old Snuffer", ["Archer", "Warrior"], "Snuffer");
sealed class BoilerScene() : EnemyScene("Old Boiler", ["Archer", "Warrior"], "Boiler");
