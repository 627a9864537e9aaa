using System.Numerics;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Tests;

public class DamageNumberTests : GameTest
{
    public DamageNumberTests() => BattleStage.Open();

    static IngameDamageValue Shown() => Assert.Single(Scenery.FindComponents<IngameDamageValue>());

    [Theory]
    [InlineData(999, "999")]
    [InlineData(1999, "1K")]
    [InlineData(999999, "999K")]
    [InlineData(2500000, "2M")]
    public void Large_numbers_are_cut_to_thousands_and_millions(int damage, string text)
    {
        var number = Scenery.Instantiate(Assets.Load<IngameDamageValue>("Prefabs/Vfx/VFX_Damage_Number")!);
        number.SetValue(new("Enemy"), damage, Vector3.Zero);
        Assert.Equal(text, number.GetFormattedDamage());
    }

    [Fact]
    public void Quick_hits_add_up_and_a_later_one_has_a_number_of_its_own()
    {
        var brute = BattleStage.AddEnemy("Brute", new(3, 0, 0));
        BattleStage.Hit(brute, 4, Vector3.UnitX);
        var number = Shown();
        float start = number.Transform.Position.X;
        for (int i = 0; i < 40; i++)
        {
            GameLoop.Frame(0.02);
            if (i == 30)
                BattleStage.Hit(brute, 5);
        }
        Assert.Equal(("9", brute.Root), (Shown().GetFormattedDamage(), number.Owner));
        Assert.True(number.Transform.Position.X > start + 0.3f);

        for (int i = 0; i < 60; i++)
            GameLoop.Frame(0.02);
        Assert.False(number.SceneObject.IsActive);
        Assert.Null(number.Owner);
        BattleStage.Hit(brute, 3);
        Assert.Equal("3", number.GetFormattedDamage());
    }
}
