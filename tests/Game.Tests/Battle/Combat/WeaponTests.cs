using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Tests.Battle.Combat;

/// <summary>Tests the heroes with their weapons, in a room of the game.</summary>
public class WeaponTests : GameTest
{
    public static MatrixTheoryData<string, int> HeroesAndSides => new(DataHub.Instance.Heroes.AllIds, [-1, 1]);

    /// <summary>Hero and enemy stand as close to the same wall as they can. A thicker shot, or one from a hand closer to it, would hit its next block.</summary>
    [Theory, MemberData(nameof(HeroesAndSides))]
    public void Whoever_stands_still_along_a_wall_is_hit_near_and_far(string hero, int side)
    {
        TestWaves.Use();
        LevelStage.Open();
        LevelStage.Start(0, 5);
        LevelStage.Call(hero);
        GameLoop.Advance(1);
        var hub = ServicesHub.Instance;
        var place = hub.HeroesGroupService.Heroes[0].Root.Transform.Position;
        for (int i = 0; i < 5; i++)
        {
            var block = new SceneObject("Block") { Layer = LayerManager.HighObstacleLayer };
            (block.AddComponent<BoxCollider>().Size, block.Transform.Position) = (new(1, 4, 1), place + new Vector3(0.801f * side, 0, i));
        }
        var hurt = new HashSet<ICharacterManager>();
        hub.EventsService.CharacterEvents.CharacterDamaged.Subscribe(info => hurt.Add(info.Target));
        foreach (float distance in (float[])[0.6f, 4])
        {
            var enemy = BattleStage.AddEnemy("Grunt", place + Vector3.UnitZ * distance);
            enemy.MovementController.SetMovementState(false, false);
            hub.EnemyService.Enemies.Add(enemy);
            hub.EnemyService.EnemiesDictionary[enemy] = enemy.Transform;
            GameLoop.Advance(4);
            Assert.Contains(enemy, hurt);
            hub.EnemyService.Enemies.Remove(enemy);
            hub.EnemyService.EnemiesDictionary.Remove(enemy);
        }
    }
}
