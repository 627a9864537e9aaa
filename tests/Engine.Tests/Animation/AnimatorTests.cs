using Brakkel.Engine;

namespace Brakkel.Tests;

public class AnimatorTests : GameTest
{
    /// A humanoid without looks: it knows the plain clips of its rig.
    sealed class Puppet : Component, IAnimated
    {
        readonly Rig rig = Rig.Load("humanoid");
        public IClip? FindClip(string word) => FigureClip.Load(rig, word == "attack" ? "attack-melee" : word);
        public void WhenAnimated(Animator animator) { }
    }

    sealed class Ear : Component
    {
        public readonly List<string> Heard = [];
        public void OnHitEvent() => Heard.Add($"hit {Clock.Time:0.00}");
        public void Step(string foot) => Heard.Add(foot);
    }

    readonly SceneObject thing;
    readonly Animator animator;
    readonly Ear ear;

    public AnimatorTests()
    {
        thing = new("puppet");
        thing.AddComponent<Puppet>();
        ear = thing.AddComponent<Ear>();
        animator = thing.AddComponent<Animator>();
    }

    [Fact]
    public void Blows_land_while_the_legs_walk_on_and_in_the_time_that_is_wanted()
    {
        animator.SetBool("isWalking", true);
        GameLoop.Advance(0.1);
        Assert.Equal("walk", animator.GetState().Name);
        animator.SetFloat("SpeedMultiplier", 2);
        animator.SetTrigger("attack");
        double from = Clock.Time;
        GameLoop.Advance(0.25);
        Assert.Equal(("walk", "attack"), (animator.GetState().Name, animator.GetState(1).Name));
        // The sword strikes 0.36 s into its clip, which runs twice as fast.
        Assert.Equal([$"hit {from + 0.2:0.00}"], ear.Heard);
        GameLoop.Advance(0.15);
        Assert.Equal("free", animator.GetState(1).Name);
        Assert.Single(ear.Heard);
    }

    [Fact]
    public void Triggers_are_used_once_and_the_dead_stay_dead()
    {
        animator.SetTrigger("attack");
        animator.SetTrigger("isDead");
        GameLoop.Advance(0.05);
        Assert.False(animator.GetBool("isDead"));
        Assert.Equal("death", animator.GetState().Name);
        animator.SetBool("isWalking", true);
        animator.SetTrigger("roar");
        GameLoop.Advance(2);
        Assert.Equal("death", animator.GetState().Name);
        animator.ResetTrigger("roar");
        animator.SetTrigger("idle");
        GameLoop.Advance(0.05);
        Assert.Equal("walk", animator.GetState().Name);
    }

    [Fact]
    public void A_blow_that_is_ordered_anew_starts_anew()
    {
        for (int i = 0; i < 3; i++)
        {
            animator.SetTrigger("attack");
            GameLoop.Advance(0.5);
        }
        Assert.Equal(3, ear.Heard.Count);
    }

    [Fact]
    public void Calls_to_the_missing_and_the_inactive_do_nothing()
    {
        Animator? none = null;
        none.SetTrigger("attack");
        Assert.False(none.GetBool("attack"));
        thing.SetActive(false);
        animator.SetBool("isWalking", true);
        thing.SetActive(true);
        GameLoop.Advance(0.1);
        Assert.Equal("idle", animator.GetState().Name);
        // Switched off it stands still, but remembers.
        animator.IsOn = false;
        animator.SetBool("isWalking", true);
        GameLoop.Advance(0.1);
        Assert.Equal("idle", animator.GetState().Name);
        animator.IsOn = true;
        GameLoop.Advance(0.1);
        Assert.Equal("walk", animator.GetState().Name);
        Scenery.Destroy(thing);
        animator.SetBool("isWalking", false);
    }

    [Fact]
    public void Clips_are_listed_under_the_names_of_their_states()
    {
        var attack = Assert.Single(animator.Clips, c => c.Name.Contains("attack"));
        Assert.Equal(0.7f, attack.Length);
        Assert.DoesNotContain(animator.Clips, c => c.Name == "open");
    }

    [Fact]
    public void All_clips_and_state_machines_of_the_game_are_in_order()
    {
        var (mistakes, _) = ContentReport.Collect(StateMachine.Check);
        Assert.Empty(mistakes);
    }

    [Fact]
    public void Figures_stand_still_with_the_game_and_elements_do_not()
    {
        var element = Scenery.SleepingRect("element");
        Scenery.Place(element);
        var pop = element.AddComponent<Animator>();
        Clock.Scale = 0;
        GameLoop.Frame();
        pop.SetBool("Active", true);
        animator.SetTrigger("attack");
        GameLoop.Advance(0.1);
        Assert.True(pop.Is("Active"));
        Assert.NotEqual(1, element.Transform.LocalScale.X);
        Assert.Equal(0, animator.GetState().Played);
        GameLoop.Advance(1);
        Assert.Equal(1, element.Transform.LocalScale.X);
    }
}
