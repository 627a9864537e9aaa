using Brakkel.Battle.Combat;
using Brakkel.Engine;
using Brakkel.Tests.Composition;

namespace Brakkel.Tests.Battle.Combat;

public class UltimateTests : CombatTest
{
    [Theory]
    [InlineData(0, 50)]
    [InlineData(100, 76)]
    public void The_great_shot_counts_its_own_attack(float chance, int damage)
    {
        var shotgun = Written.As<ShotgunUltimate>($$"""{ "ultimateStats": { "atk": 25, "critAtk": 150, "critChance": {{chance}} } }""");
        Assert.Equal(damage, shotgun.CalculateDamage(out bool isCritical));
        Assert.Equal(chance > 0, isCritical);
    }

    [Fact]
    public void The_bomber_gives_back_the_speed_that_he_got()
    {
        float plain = Hero.StatsHandler.AttackSpeed;
        var ultimate = new BomberUltimate();
        for (int i = 0; i < 2; i++)
        {
            ultimate.Initialize();
            Assert.True(ultimate.CanUse());
            ultimate.Use();
            Assert.Equal(2 * plain, Hero.StatsHandler.AttackSpeed, 0.01f);
        }
        GameLoop.Advance(5.1);
        Assert.Equal(plain, Hero.StatsHandler.AttackSpeed, 0.01f);
    }

    [Fact]
    public void A_full_bar_starts_it_at_once_or_when_the_finger_is_lifted()
    {
        var heard = new List<string>();
        var (instant, onStop) = (new UltimateUseAutoInstant { OnUse = () => heard.Add("at once") }, new UltimateUseAutoOnStop { OnUse = () => heard.Add("lifted"), OnDiscard = () => heard.Add("dragged") });
        var input = BattleStage.Hub.EventsService.InputEvents;
        foreach (float progress in (float[])[0.99f, 1])
        {
            instant.UpdateProgress(progress);
            onStop.UpdateProgress(progress);
            input.Drag(new());
            input.PointerUp(new());
        }
        onStop.Deinitialize();
        input.PointerUp(new());
        Assert.Equal(["at once", "dragged", "lifted"], heard);
    }
}
