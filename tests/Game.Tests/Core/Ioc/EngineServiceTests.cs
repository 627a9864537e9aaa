using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class EngineServiceTests : GameTest
{
    class Bell : Component;

    /// <summary>Either each instance is a copy of the template, or the template itself is the service.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_template_is_copied_for_each_instance_unless_told_otherwise(bool copies)
    {
        var template = Recipe.From("Tower", tower => tower.AddComponent<Bell>()).AsTemplate().GetComponent<Bell>()!;
        using var container = new ServiceContainer();
        container.CreateEngineService<Bell>().SetReferenceToResource(template).SetInstantiateOnDemand(copies).BindTo<Bell>().AsTransient();
        var bell = container.GetRequiredService<Bell>();
        Assert.Equal(copies, bell != template);
        Assert.Equal(copies, bell != container.GetService<Bell>());
    }

    class Prices : DataAsset { public int Bread = 2; }

    [Fact]
    public void A_copied_asset_can_be_changed_without_harm()
    {
        var prices = new Prices { Bread = 3 };
        using var container = new ServiceContainer();
        container.CreateEngineService<Prices>().SetReferenceToResource(prices).BindTo<Prices>().AsSingleton();
        Assert.Equal(3, container.GetRequiredService<Prices>().Bread++);
        Assert.Equal(3, prices.Bread);
    }
}
