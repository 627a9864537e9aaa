using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Tests.Battle.Combat;

/// <summary>Tests the heroes with their weapons, in a room of the game.</summary>
public class WeaponTests : GameTest
{
    public static TheoryData<string> Heroes
    {
        get
        {
            GameContent.Register();
            return [.. DataHub.Instance.Heroes.AllIds];
        }
    }

    [Theory, MemberData(nameof(Heroes))]
    public void Whoever_stands_still_is_hit_near_and_far(string hero)
    {
        TestWaves.Use();
        LevelStage.Open();
        LevelStage.Start(0, 5);
        LevelStage.Call(hero);
        GameLoop.Advance(1);
        var hub = ServicesHub.Instance;
        var hurt = new HashSet<ICharacterManager>();
        hub.EventsService.CharacterEvents.CharacterDamaged.Subscribe(info => hurt.Add(info.Target));
        foreach (float distance in (float[])[0.6f, 4])
        {
            var enemy = BattleStage.AddEnemy("Grunt", hub.HeroesGroupService.Heroes[0].Root.Transform.Position + Vector3.UnitZ * distance);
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
