using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Engine;
using NSubstitute;

namespace Brakkel.Tests.Battle;

public class FormationTests : GameTest
{
    /// Whoever stands a little off his exact place.
    const float Jitter = 0.95f;

    readonly HeroesFormation formation;

    public FormationTests()
    {
        BattleStage.Open();
        formation = new();
    }

    ICharacterManager Add(float radius, float angle = 0, int ring = 0)
    {
        var hero = Substitute.For<ICharacterManager>();
        formation.AddHero(hero, radius, angle, ring, updateFormation: false);
        return hero;
    }

    [Fact]
    public void One_hero_is_the_squads_centre()
    {
        var hero = Add(0.5f);
        formation.UpdateFormation();
        Assert.Equal((Vector3.Zero, 0.5f), (formation.GetHeroPosition(hero), formation.Radius));
    }

    [Fact]
    public void Two_heroes_just_touch()
    {
        var (a, b) = (Add(0.5f), Add(0.5f));
        formation.UpdateFormation();
        Assert.Equal(1, formation.Radius, tolerance: 0.05f);
        Assert.Equal(1, Vector3.Distance(formation.GetHeroPosition(a), formation.GetHeroPosition(b)), tolerance: 2 * Jitter);
    }

    [Fact]
    public void The_first_place_is_where_the_joystick_points_and_goes_by_the_preferred_angle()
    {
        // Large ones, so that the disorder does not hide their places.
        var (second, first, third) = (Add(20, 90), Add(20, 0), Add(20, 180));
        formation.UpdateFormation();
        Assert.Equal(1, Vector3.Dot(formation.GetHeroPosition(first).Normalized(), Vector3.UnitZ), tolerance: 0.01f);
        Assert.True(formation.GetHeroPosition(second).X < -5 && formation.GetHeroPosition(third).X > 5);
    }

    [Fact]
    public void Outer_rings_go_around_the_inner_ones_and_close_up_when_somebody_falls()
    {
        var inner = new[] { Add(0.5f), Add(0.5f), Add(0.5f) };
        var outer = Enumerable.Range(0, 5).Select(_ => Add(0.5f, ring: 1)).ToArray();
        formation.UpdateFormation();
        float full = formation.Radius;
        Assert.True(inner.Average(h => formation.GetHeroPosition(h).Length()) < outer.Average(h => formation.GetHeroPosition(h).Length()));
        foreach (var hero in outer)
            formation.RemoveHero(hero);
        Assert.True(formation.Radius < full);
        Assert.Equal(Vector3.Zero, formation.GetHeroPosition(outer[0]));
    }

    [Fact]
    public void It_turns_for_a_while_after_the_joystick_has_changed_its_way()
    {
        var (first, _, _) = (Add(20), Add(20, 90), Add(20, 180));
        formation.UpdateFormation();
        var input = BattleStage.Hub.EventsService.InputEvents;
        input.PointerDown(new());
        GameLoop.Frame();
        input.ChangeDirectionJoystick(Vector2.UnitX);
        GameLoop.Advance(0.3);
        var during = formation.GetHeroPosition(first).Normalized();
        Assert.True(during.X > 0.3f);
        GameLoop.Advance(1);
        var after = formation.GetHeroPosition(first);
        GameLoop.Advance(1);
        Assert.Equal(after, formation.GetHeroPosition(first));
    }
}
