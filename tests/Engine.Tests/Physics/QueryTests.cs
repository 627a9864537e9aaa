using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class QueryTests : GameTest
{
    static T Put<T>(string name, Vector3 at, Action<T>? set = null, string layer = "Default") where T : Collider, new()
    {
        var made = new SceneObject(name) { Layer = Layers.Number(layer) };
        made.Transform.Position = at;
        var collider = made.AddComponent<T>();
        set?.Invoke(collider);
        return collider;
    }

    static string Names(IEnumerable<Collider> found) => string.Join(' ', found.Select(c => c.SceneObject.Name));

    [Fact]
    public void Layers_are_known_by_name()
    {
        Assert.Equal(-1, Layers.Number("Nowhere"));
        Assert.Equal("EnemyDash", Layers.Name(Layers.Number("EnemyDash")));
        Assert.Equal(1 << Layers.Number("Player"), Layers.Mask("Player", "Nowhere"));
        Assert.Equal(16, Enumerable.Range(0, 32).Count(n => Layers.Name(n) != ""));
    }

    [Theory]
    [InlineData("Player", "EnemyRadius Default MapObject HighObstacle LowObstacle InvisibleWalls EnemyDash Enemy", "Player NotReactToPlayerPhysics")]
    [InlineData("EnemyDash", "Player HeroMovement MapObject HighObstacle LowObstacle", "Enemy EnemyDash Default")]
    [InlineData("Enemy", "Default", "EnemyRadius")]
    public void The_table_says_who_touches_whom(string layer, string touched, string untouched)
    {
        Assert.All(touched.Split(' '), other => Assert.True(Layers.Touch(Layers.Number(layer), Layers.Number(other)), other));
        Assert.All(untouched.Split(' '), other => Assert.False(Layers.Touch(Layers.Number(layer), Layers.Number(other)), other));
    }

    /// <summary>Casts from (-5, 0, 0) along x, where a sphere lies at 0, a trigger at 1, a capsule at 3 and a turned box at 6.</summary>
    [Theory]
    [InlineData("ray", 0, "sphere 4.5 capsule 7.5 box 9.59")]
    [InlineData("ray", 0.4f, "sphere 4.7 capsule 7.7 box 9.99")]
    [InlineData("ray", 2, "")]
    [InlineData("sphere", 0, "sphere 4 capsule 7 box 9.09")]
    [InlineData("sphere", 0.9f, "sphere 4.56 capsule 7.56 box 9.78")]
    public void Casts_meet_the_nearest_first(string kind, float aside, string expected)
    {
        Put<BoxCollider>("box", new(6, 0, 0), b =>
        {
            b.Size = new(2, 4, 2);
            b.Transform.EulerAngles = new(0, 45, 0);
        });
        Put<SphereCollider>("sphere", default);
        Put<CapsuleCollider>("capsule", new(3, 0, 0));
        Put<SphereCollider>("trigger", new(1, 0, 0), s => s.IsTrigger = true);
        var from = new Vector3(-5, 0, aside);
        var hits = new List<RayHit>();
        if (kind == "ray")
            Physics.RaycastAll(from, Vector3.UnitX * 3, hits, 20);
        else
            Physics.SphereCastAll(from, 0.5f, Vector3.UnitX * 3, hits, 20);
        Assert.Equal(expected, string.Join(' ', hits.Select(h => FormattableString.Invariant($"{h.Collider.SceneObject.Name} {MathF.Round(h.Distance, 2)}"))));
        bool any = kind == "ray" ? Physics.Raycast(from, Vector3.UnitX, out var first, 20) : Physics.SphereCast(from, 0.5f, Vector3.UnitX, out first, 20);
        Assert.Equal(hits.Count > 0, any);
        if (any)
            Assert.Equal(hits[0], first);
        Assert.All(hits, h => Assert.InRange(Vector3.Distance(h.Collider.Nearest(h.Point), h.Point), 0, 0.002f));
    }

    [Fact]
    public void A_cast_that_starts_inside()
    {
        var around = Put<SphereCollider>("around", default, s => s.Radius = 2);
        Put<SphereCollider>("ahead", new(5, 0, 0));
        Assert.True(Physics.Raycast(default, Vector3.UnitX, out var hit));
        Assert.Equal("ahead", hit.Collider.SceneObject.Name);
        Assert.True(Physics.SphereCast(default, 0.5f, Vector3.UnitX, out hit));
        Assert.Equal("ahead", hit.Collider.SceneObject.Name);
        Assert.True(Physics.CapsuleCast(default, new(0, 1, 0), 0.5f, Vector3.UnitX, out hit));
        Assert.Equal(4, hit.Distance, 0.01f);
        var hits = new List<RayHit>();
        Physics.SphereCastAll(default, 0.5f, Vector3.UnitX, hits);
        Assert.Equal("around ahead", Names(hits.Select(h => h.Collider)));
        Assert.Equal((Vector3.Zero, 0), (hits[0].Point, hits[0].Distance));
        Physics.SphereCastAll(default, 20, Vector3.UnitY, hits, 0);
        Assert.Equal(2, hits.Count);
        Assert.False(Physics.Linecast(default, new(4, 0, 0), out _));
        around.IsOn = false;
        Assert.False(Physics.Raycast(new(-5, 0, 0), Vector3.UnitX, out _, 8));
    }

    [Fact]
    public void Overlaps_come_in_order_of_creation_and_see_every_move_at_once()
    {
        var parent = new SceneObject("parent");
        var b = Put<SphereCollider>("b", new(9, 0, 0));
        var a = Put<BoxCollider>("a", default, layer: "Enemy");
        b.Transform.SetParent(parent.Transform);
        Assert.Equal("a", Names(Physics.OverlapSphere(default, 1)));
        parent.Transform.Position = new(-9, 0, 0);
        Assert.Equal("b a", Names(Physics.OverlapSphere(default, 1)));
        Assert.Equal("a", Names(Physics.OverlapSphere(default, 1, Layers.Mask("Enemy"))));
        Assert.Equal("b", Names(Physics.OverlapBox(new(1.45f, 0, 0), new(1), Quaternion.Identity, Layers.Mask("Default"))));
        a.Center = new(5, 0, 0);
        b.IsTrigger = true;
        Assert.Empty(Physics.OverlapSphere(default, 1));
        b.Radius = 0.2f;
        var buffer = new Collider[1];
        Assert.Equal(0, Physics.OverlapSphere(new(1.3f, 0, 0), 1, buffer, triggers: true));
        Assert.Equal(1, Physics.OverlapSphere(new(1.1f, 0, 0), 1, buffer, triggers: true));
        Scenery.Destroy(b);
        Assert.Empty(Physics.OverlapSphere(default, 1, triggers: true));
    }
}
