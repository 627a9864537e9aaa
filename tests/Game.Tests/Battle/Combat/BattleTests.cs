using Brakkel.Battle.Characters;
using Brakkel.Engine;

namespace Brakkel.Tests.Battle.Combat;

public class BattleTests : GameTest
{
    /// <summary>Compares whole fights, with arrows, blows, behaviour trees and random numbers.</summary>
    [Fact]
    public void The_same_seed_gives_the_same_battle()
    {
        string first = Fight();
        ResetGame();
        Assert.Equal(first, Fight());
        Assert.Contains("dead", first);
    }

    static string Fight()
    {
        Luck.Seed(5);
        LevelStage.Open();
        LevelStage.Start(0, 0);
        LevelStage.Call("Archer", "Warrior");
        GameLoop.Advance(0.5);
        var fighters = new List<ICharacterManager>(BattleStage.Hub.HeroesGroupService.Heroes);
        foreach (string kind in (string[])["Grunt", "Slinger", "Rattler", "Grunt"])
            BattleStage.Hub.EnemyService.DelayedEnemySpawn(new(fighters.Count - 5, 0, 3), kind, enemy => fighters.Add(enemy!));
        GameLoop.Advance(6);
        return string.Join("\n", fighters.Select(f => f.StatsHandler.IsDead ? "dead" : $"{f.Root.Transform.Position} {f.StatsHandler.Health}"));
    }
}
