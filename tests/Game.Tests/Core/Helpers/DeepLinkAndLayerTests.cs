using Brakkel.Composition;
using GeneralPlugin.Runtime.Scripts.HelperClasses;

namespace Brakkel.Tests;

public class DeepLinkAndLayerTests
{
    [Theory]
    [InlineData("scheme://host/shop/item?id=5", "shop/item", "id=5")]
    [InlineData("x://h/a//b", "a//b", null)]
    [InlineData("x://h", "", null)]
    [InlineData("x://h/p?a=1&&b=2&a=3&c&", "p", "a=1 b=2")]
    public void Links_are_taken_apart(string link, string path, string? parameters)
    {
        Assert.Equal(path, DeepLinkParser.GetPathChunk(link));
        Assert.Equal(path.Length == 0 ? null : path.Split('/'), DeepLinkParser.GetSplittedPath(link));
        var found = DeepLinkParser.GetAllParameters(link);
        Assert.Equal(parameters, found is null ? null : string.Join(' ', found.Select(static p => $"{p.Key}={p.Value}")));
    }

    [Theory]
    [InlineData("x://h?uid=7&id=5", "id", "5")]
    [InlineData("x://h?uid=7", "id", "")]
    [InlineData("x://h?a.b=1&acb=2", "a.b", "1")]
    [InlineData("x://h?acb=2", "a.b", "")]
    [InlineData("x://h?code=ab==&x=1", "code", "ab==")]
    public void Parameters_are_found_by_their_whole_name(string link, string name, string value) =>
        Assert.Equal(value, DeepLinkParser.GetParameterValue(link, name));

    [Theory]
    [InlineData("Enemy", "Player")]
    [InlineData("Player", "Enemy")]
    [InlineData("NotReactToPlayerPhysics", "Player")]
    [InlineData("EnemyDash", "Projectile")]
    public void Who_shoots_at_whom(string shooter, string target) =>
        Assert.Equal(Engine.Layers.Number(target), LayerManager.GetProjectileTargetLayer(Engine.Layers.Number(shooter)));
}
