using Brakkel.Battle.Levels;
using Brakkel.Engine;
using Brakkel.Tests;

namespace Brakkel.Gallery;

/// <summary>A squad in a room, and enemies that come again whenever all are beaten.</summary>
abstract class EnemyScene(string title, string[] heroes, params string[] kinds) : GalleryScene
{
    const int Repeats = 100;

    public override string Name => $"Enemies: {title}";
    public override float BestMoment => 5;
    /// <summary>The distance from the squad at which enemies appear, in cells.</summary>
    protected virtual (int Least, int Most) Distance => (6, 8);

    public override void Open()
    {
        Luck.Seed(3);
        LevelStage.Open();
        var wave = new SpawnWave
        {
            repeatTimes = Repeats,
            minDistanceBetweenSpawns = 1,
            mobSpawns = [.. kinds.Select(k => new MobSpawn { mobId = k, count = 1, minDistanceToHero = Distance.Least, maxDistanceToHero = Distance.Most })],
        };
        TestWaves.Use(wave);
        LevelStage.Start(0, 5);
        LevelStage.Call(heroes);
        LevelStage.LetEnemiesCome();
    }
}

sealed class MeleeScene() : EnemyScene("fall in and chase", ["Archer"], "Grunt", "Grunt", "Rattler", "Grunt", "Rattler");
sealed class ShootingScene() : EnemyScene("archers keep their distance", ["Warrior"], "Slinger", "SkeletonArcher", "Wisp");
sealed class ChargeScene() : EnemyScene("charges", ["Archer"], "Bull", "Bull");
sealed class KamikazeScene() : EnemyScene("those who blow up", ["Archer"], "Huffstool", "Huffstool", "Huffstool");
sealed class SummonerScene() : EnemyScene("callers", ["Archer"], "Caller", "Bulwark");
sealed class MeleeHeroScene() : EnemyScene("melee heroes leave and rejoin", ["Warrior", "Archer"], "Grunt", "Grunt", "Grunt");
sealed class BarrelScene() : EnemyScene("barrel and sewing box", ["Archer"], "TntBarrel", "MedKit", "Brute") { protected override (int, int) Distance => (1, 3); }
