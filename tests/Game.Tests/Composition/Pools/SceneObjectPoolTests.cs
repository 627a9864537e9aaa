using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class SceneObjectPoolTests : HubTest
{
    /// <summary>The coin's number isn't limited. The effect has a regulator that keeps ten.</summary>
    const string Plain = "Prefabs/Loots/Loots_Coin", Effect = "Prefabs/Vfx/VFX_Hit_Star";

    [Fact]
    public void What_comes_back_is_the_first_to_be_taken_again()
    {
        SceneObject first = SceneObjectPool.Get(Plain), second = SceneObjectPool.Get(Plain);
        Assert.NotSame(first, second);
        SceneObjectPool.Deactivate(first);
        Assert.Same(first, SceneObjectPool.Get(Plain));
        Assert.True(first.IsActive);
    }

    [Theory]
    [InlineData(Plain, 5)]
    [InlineData(Effect, 8)]
    public void Trimming_keeps_the_first_ones_idle_and_destroys_the_rest(string path, int kept)
    {
        SceneObject[] taken = [.. Enumerable.Range(0, 8).Select(_ => SceneObjectPool.Get(path))];
        SceneObjectPool.DeactivateAll(path, 5);
        Assert.Equal(kept, taken.Count(t => t.Exists()));
        Assert.All(taken[..kept], t => Assert.True(t is { IsActive: false } && t.Transform.Parent == Pool));
    }

    [Fact]
    public void A_room_change_takes_back_the_effects()
    {
        var effect = SceneObjectPool.Get(Effect);
        Hub.EventsService.LevelEvents.ChangeRoom(null!);
        Assert.False(effect.IsActive);
    }

    [Fact]
    public void What_others_destroy_is_replaced()
    {
        var taken = SceneObjectPool.Get(Plain);
        Scenery.Destroy(taken);
        SceneObjectPool.Deactivate(taken);
        Assert.True(SceneObjectPool.Get(Plain).Exists());

        var loot = SimpleSceneObjectPool.Get(Plain)!;
        SimpleSceneObjectPool.Return(loot);
        Hub.EventsService.LevelEvents.LevelExit();
        Assert.False(loot.Exists());
        Assert.True(SimpleSceneObjectPool.Get(Plain).Exists());
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void Only_direct_children_of_a_character_are_taken_from_it(bool all, int count)
    {
        var character = new SceneObject("Character").Transform;
        SceneObject[] taken = [SceneObjectPool.Get(Effect), SceneObjectPool.Get(Effect), SceneObjectPool.Get(Effect)];
        taken[0].Transform.SetParent(character);
        taken[1].Transform.SetParent(character);
        SceneObjectPool.DeactivateByTransform(Effect, character, all);
        Assert.Equal(count, taken.Count(t => !t.IsActive));
        Assert.True(taken[2].IsActive);
    }

    [Fact]
    public void Loot_keeps_its_place_when_it_is_returned_and_effects_do_not()
    {
        var place = new Vector3(3, 0, 4);
        Pool.Position = Vector3.One;
        SceneObject loot = SimpleSceneObjectPool.Get(Plain)!, effect = SceneObjectPool.Get(Effect);
        effect.Transform.SetParent(null);
        loot.Transform.Position = effect.Transform.Position = place;
        SimpleSceneObjectPool.Return(loot);
        SceneObjectPool.Deactivate(effect);
        Assert.Equal(place, loot.Transform.Position);
        Assert.Equal(place + Vector3.One, effect.Transform.Position);
    }

    [Fact]
    public void Without_a_template_loot_is_none_and_an_effect_an_error()
    {
        Assert.Null(SimpleSceneObjectPool.Get("Prefabs/Nothing"));
        Assert.Throws<InvalidOperationException>(() => SceneObjectPool.Get("Prefabs/Nothing"));
    }
}
