using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Tests.Battle;

/// <summary>Tests characters that are created as in the game, from the content's own templates.</summary>
public class AssemblyTests : GameTest
{
    public AssemblyTests() => BattleStage.Open();

    [Fact]
    public void A_character_sleeps_until_the_next_frame_and_then_all_its_parts_wake()
    {
        var events = BattleStage.Hub.EventsService.CharacterEvents;
        var enemy = BattleStage.Hub.AssetServices.Enemy.InstantiateEnemy("Grunt", null, default)!;
        Assert.False(enemy.Root.IsActive);
        BattleStage.Hit(enemy, 10);
        Assert.Equal(enemy.StatsHandler.MaxHealth, enemy.StatsHandler.Health);

        GameLoop.Frame();
        Assert.True(enemy.Root.IsActive);
        BattleStage.Hit(enemy, 10);
        Assert.Equal(enemy.StatsHandler.MaxHealth - 10, enemy.StatsHandler.Health);
        Assert.DoesNotContain(Logged, l => l.Contains("Can't enable"));
    }

    [Fact]
    public void Every_kind_of_hero_and_enemy_can_be_made_and_killed()
    {
        var died = new List<ICharacterManager>();
        BattleStage.Hub.EventsService.CharacterEvents.CharacterDied.Subscribe(died.Add);
        var heroes = DataHub.Instance.Heroes.AllIds;
        string[] enemies = [.. DataHub.Instance.Enemies.Ids];
        foreach (string id in enemies)
            BattleStage.Hit(BattleStage.AddEnemy(id, default), 1_000_000);
        foreach (string id in heroes)
        {
            var info = DataHub.Instance.Heroes.GetInfo(id)!;
            var hero = BattleStage.Hub.AssetServices.Hero.InstantiateCurrentHero(null, info.BaseStats with { hp = 10 }, info)!;
            GameLoop.Frame();
            BattleStage.Hit(hero, 1_000_000);
        }
        GameLoop.Advance(0.5);
        Assert.Equal(enemies.Length + heroes.Length, died.Count);
    }

    [Fact]
    public void It_falls_in_once()
    {
        var enemy = BattleStage.AddEnemy("Grunt", new(1, 0, 2));
        int appeared = 0;
        enemy.CharacterAppearHandler.TryPerformAction(_ => appeared++);
        // It fades in, because the player already sees it up there.
        Assert.Equal((DataHub.Instance.GameTimings.AppearFallHeight, 1), (enemy.Transform.Position.Y, enemy.SkinHandler.RendererPropertyBlock.Dissolve));
        enemy.CharacterAppearHandler.TryPerformAction(_ => appeared++);
        GameLoop.Advance(0.5);
        Assert.Equal((1, new(1, 0, 2), 0), (appeared, enemy.Transform.Position, enemy.SkinHandler.RendererPropertyBlock.Dissolve));
    }

    /// <summary>A jar can shake in only one way.</summary>
    [Theory, InlineData("Grunt", 2), InlineData("CoinJar", 1)]
    public void Blows_shake_it_in_one_way_or_another(string id, int ways)
    {
        var enemy = BattleStage.AddEnemy(id, default);
        var animator = enemy.GetComponentInChildren<Animator>()!;
        var seen = new HashSet<string>();
        for (int i = 0; i < 30; i++)
        {
            GameLoop.Advance(0.4);
            BattleStage.Hit(enemy, 0);
            GameLoop.Frame();
            seen.Add(animator.GetState(2).Name!);
        }
        Assert.Equal(ways, seen.Count);
        Assert.Contains("hit", seen);
    }

    /// <summary>The clip is stretched to the time between two attacks, and the strike comes at its moment within the clip.</summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(2)]
    public void An_attack_lasts_from_one_to_the_next_and_strikes_once(float attacksPerSecond)
    {
        var enemy = BattleStage.AddEnemy("Grunt", default);
        GameLoop.Frame();
        var clip = enemy.AnimationsController.GetAnimationClipByName("attack")!.Value;
        var strikes = new List<double>();
        double start = Clock.Time;
        BattleStage.Hub.EventsService.CharacterEvents.FinishAttackTimer(enemy, () => strikes.Add(Clock.Time - start), attacksPerSecond, null);
        var animator = enemy.GetComponentInChildren<Animator>()!;
        GameLoop.Frame();
        while (animator.GetState(1).Name == "attack" && Clock.Time < start + 5)
            GameLoop.Frame();
        Assert.Equal(1 / attacksPerSecond, Clock.Time - start, tolerance: 0.06);
        Assert.Equal(0.36 / clip.Length / attacksPerSecond, Assert.Single(strikes), tolerance: 0.05);
    }

    [Fact]
    public void The_dead_and_the_others_do_not_strike()
    {
        var events = BattleStage.Hub.EventsService.CharacterEvents;
        var (enemy, other) = (BattleStage.AddEnemy("Grunt", default), BattleStage.AddEnemy("Grunt", new(3, 0, 0)));
        int strikes = 0;
        events.FinishAttackTimer(other, null, 1, null);
        BattleStage.Hit(enemy, 1000);
        events.FinishAttackTimer(enemy, () => strikes++, 1, null);
        GameLoop.Advance(1.5);
        Assert.Equal(0, strikes);
    }
}
