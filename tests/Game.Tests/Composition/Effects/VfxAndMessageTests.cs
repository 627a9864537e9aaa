using System.Numerics;
using Brakkel.Engine;
using Brakkel.Sound;
using NSubstitute;

namespace Brakkel.Tests;

public class VfxAndMessageTests : HubTest
{
    [Fact]
    public void An_effect_goes_back_to_the_pool_when_its_time_is_over()
    {
        var character = new SceneObject("Character").Transform;
        var effect = Hub.VfxService.PlayVFX("Hit_Star", character, localPosition: Vector3.UnitY)!;
        Assert.True(effect.GetComponent<EffectPlayer>()!.IsPlaying);
        Assert.Equal(Vector3.UnitY, effect.Transform.Position);
        GameLoop.Advance(2.1);
        Assert.Same(Pool, effect.Transform.Parent);
        Assert.Same(effect, Hub.VfxService.PlayVFX("Hit_Star", character));
    }

    [Fact]
    public void An_effect_is_heard_where_it_begins()
    {
        var sounds = Substitute.For<ISoundService>();
        Hub.Use(sounds);
        Hub.VfxService.PlayVFX("Snowstorm", null, new Vector3(1, 0, 2));
        Hub.VfxService.PlayVFX("Hit_Star", null, Vector3.UnitY);
        sounds.ReceivedWithAnyArgs(1).PlaySound(default, default, default);
        sounds.Received().PlaySound("snowstorm", new(1, 0, 2), Arg.Any<bool>());
    }

    [Fact]
    public void Stopping_takes_back_all_effects_of_the_id_on_a_parent()
    {
        var character = new SceneObject("Character").Transform;
        SceneObject[] burning = [Hub.VfxService.PlayVFX("Burn", character)!, Hub.VfxService.PlayVFX("Burn", character)!];
        var other = Hub.VfxService.PlayVFX("Hit_Star", character)!;
        Assert.Null(Hub.VfxService.StopVfx("Burn", character));
        Assert.All(burning, b => Assert.False(b.IsActive));
        Assert.True(other.IsActive);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("None")]
    public void No_effect_is_no_effect(string? id)
    {
        Assert.Null(Hub.VfxService.PlayVFX(id, null));
        Assert.Equal(0, Pool.ChildCount);
    }

    [Fact]
    public void A_message_rises_and_is_back_after_its_time_and_a_fade()
    {
        _ = Hub.MessageService;
        var hero = new SceneObject("Hero").Transform;
        Hub.EventsService.MessageEvents.AskForMessage(hero, "Heal", "+24", showDuration: 1, position: new Vector3(0, 2, 0));
        var message = hero[0];
        GameLoop.Advance(0.9);
        Assert.InRange(message.Position.Y, 2.2f, 2.31f);
        GameLoop.Advance(0.25);
        Assert.True(message.SceneObject.IsActive);
        GameLoop.Advance(0.1);
        Assert.False(message.SceneObject.IsActive);
        Assert.Same(Pool, message.Parent);
    }
}
