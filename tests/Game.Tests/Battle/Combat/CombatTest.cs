using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Battle.Enemies;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using NSubstitute;
using R3;

namespace Brakkel.Tests.Battle.Combat;

/// A level without rooms, a hero who does nothing by himself, and enemies who stand where a test puts them.
public abstract class CombatTest : GameTest
{
    protected readonly ICharacterManager Hero;
    protected readonly List<ICharacterManager> Enemies = [];
    protected readonly Dictionary<ICharacterManager, float> Priorities = [];
    protected readonly List<CharacterDamagedInfo> Hits = [];

    protected CombatTest()
    {
        BattleStage.Open();
        var level = Substitute.For<ILevelController>();
        level.LevelChildContainer.Returns(new SceneObject("Level").Transform);
        level.CurrentMapData.Returns((ILevelData?)null);
        var levels = Substitute.For<ILevelService>();
        levels.ActiveLevelController.Returns(level);
        levels.CurrentLevelData.Returns((CurrentLevelData?)null);
        levels.ActiveLevelTheme.Returns("Meadow");
        BattleStage.Hub.Use(levels);
        var service = Substitute.For<IEnemyService>();
        service.Enemies.Returns(Enemies);
        service.EnemiesDictionary.Returns(_ => Enemies.ToDictionary(static e => e, static e => e.Root.Transform));
        service.GetAttackPriority(Arg.Any<ICharacterManager?>()).Returns(call => Priorities.GetValueOrDefault(call.Arg<ICharacterManager>()));
        service.When(s => s.ChangeAttackPriority(Arg.Any<ICharacterManager>(), Arg.Any<float>()))
            .Do(call => Priorities[call.Arg<ICharacterManager>()] = Priorities.GetValueOrDefault(call.Arg<ICharacterManager>()) + call.Arg<float>());
        BattleStage.Hub.Use(service);

        var refs = new SceneObject("Game").AddComponent<GameSceneRefs>();
        refs.gameRoot = refs.Transform;
        Hero = BattleStage.AddSquads("Faun")[0];
        // Only the test shoots.
        ((Component)Hero.AttackController).IsOn = false;
        // He falls from the sky.
        GameLoop.Advance(0.5);
        Hero.Root.Transform.Position = default;
        BattleStage.Hub.EventsService.CharacterEvents.CharacterDamaged.Subscribe(Hits.Add);
    }

    protected EnemyManager AddEnemy(float x, float z, string id = "Grunt")
    {
        var enemy = BattleStage.AddEnemy(id, new(x, 0, z));
        Enemies.Add(enemy);
        return enemy;
    }

    protected static SceneObject AddWall(Vector3 centre, Vector3 size)
    {
        var wall = new SceneObject("Wall") { Layer = Layers.Number("HighObstacle") };
        var box = wall.AddComponent<BoxCollider>();
        (box.Center, box.Size) = (centre, size);
        return wall;
    }

    /// Shoots one projectile through the air at breast height.
    protected BulletFlyBehaviour Shoot(Vector3 way, Action<Shot>? prepare = null)
    {
        var shot = new Shot();
        prepare?.Invoke(shot);
        var bullet = BattleStage.Hub.AssetServices.Bullet.GetBullet(shot.Type, BattleStage.Hub.LevelService.ActiveLevelController!.LevelChildContainer)!;
        bullet.Transform.Position = shot.From;
        var flight = bullet.GetComponent<BulletFlyBehaviour>()!;
        flight.Initialize(Hero, shot.Target, Layers.Number("Enemy"), "", shot.Speed, 10, shot.Range, Curve.Constant(1), shot.Bounces, false, null);
        flight.SetStats(way, new Curve(new CurveKey(0, 0), new CurveKey(1, 0)), true, false, 10, false, shot.Pierces, null, shot.Misses);
        return flight;
    }

    protected sealed class Shot
    {
        public string Type = "Arrow";
        public Vector3 From = new(0, 0.8f, 0);
        public ICharacterManager? Target;
        public float Speed = 20, Range = 15;
        public bool Bounces, Misses;
        public List<BulletPierceTargetType> Pierces = [];
    }
}
