using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class AssetServicesTests : HubTest
{
    [Theory]
    [InlineData(null, "Prefabs/Enemies/Skins/Enemies_Skins_Grunt")]
    [InlineData("", "Prefabs/Enemies/Skins/Enemies_Skins_Grunt")]
    [InlineData("Mossback", "Prefabs/Enemies/Skins/Mossback/Enemies_Skins_Grunt")]
    public void Skins_of_a_faction_lie_in_its_folder(string? faction, string path) => Assert.Equal(path, AssetPaths.Enemies.GetSkinPath("Grunt", faction));

    [Fact]
    public void The_prefix_of_effects_goes_wherever_it_stands() => Assert.Equal("Hit_Star", PathUtils.GetVfxIdByName("VFX_Hit_VFX_Star"));

    [Fact]
    public void The_first_template_of_a_path_stays()
    {
        var cache = new TemplateCache();
        var first = new SceneObject("First");
        Assert.True(cache.TryAdd("path", first));
        Assert.False(cache.TryAdd("path", new SceneObject("Second")));
        Assert.True(cache.TryGet("path", out var found));
        Assert.Same(first, found);
    }

    [Fact]
    public void A_missing_template_is_reported_and_a_missing_component_throws()
    {
        ExpectErrors("prefab not found in path Prefabs/Nothing");
        Assert.Null(Hub.AssetServices.Ui.InstantiateHealthBar("Prefabs/Nothing", null));
        Assert.Contains(Logged, l => l.Contains("prefab not found in path Prefabs/Nothing"));
        Assert.Throws<InvalidOperationException>(() => Hub.AssetServices.Ui.InstantiateHealthBar("Prefabs/Loots/Loots_Coin", null));
    }
}
