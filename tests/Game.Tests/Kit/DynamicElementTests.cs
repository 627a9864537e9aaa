using System.Numerics;
using Brakkel.Engine;
using Modules.Tarnlet.Dynamic;

namespace Brakkel.Tests.Kit;

public class DynamicElementTests : KitTest
{
    static DynamicElement Element(params TweenSettings[] settings)
    {
        var element = new SceneObject("Element").AddComponent<DynamicElement>();
        element.AnimationsSettings.AddRange(settings);
        element.Initialize();
        return element;
    }

    [Fact]
    public void Joined_tweens_run_together_and_appended_ones_afterwards()
    {
        var thing = RectTransform.New("Thing").SceneObject;
        thing.Transform.LocalPosition = new(10, 0, 0);
        var element = Element(
            new TweenSettings { target = thing, type = TweenType.LocalMove, duration = 0.2f, ease = Ease.Linear },
            new TweenSettings { target = thing, type = TweenType.Scale, duration = 0.4f, ease = Ease.Linear },
            new TweenSettings { target = thing, type = TweenType.Fade, duration = 0.2f, ease = Ease.Linear, joinType = JoinType.Append, inverted = true, floatValue = 0 });
        Assert.Equal(0.8f, element.FullDuration, 5);
        element.StartAnimationFromStartValue();
        Assert.Equal((Vector3.Zero, Vector3.Zero, 1), (thing.Transform.LocalPosition, thing.Transform.LocalScale, thing.GetComponent<CanvasGroup>()!.Alpha));
        Run(0.3);
        Assert.Equal(new Vector3(10, 0, 0), thing.Transform.LocalPosition);
        Assert.InRange(thing.Transform.LocalScale.X, 0.6f, 0.9f);
        Assert.Equal(1, thing.GetComponent<CanvasGroup>()!.Alpha);
        Run(0.2);
        Assert.False(thing.GetComponent<CanvasGroup>()!.IsInteractable);
        Run(0.2);
        Assert.Equal((0, true), (thing.GetComponent<CanvasGroup>()!.Alpha, thing.GetComponent<CanvasGroup>()!.IsInteractable));
    }

    sealed class Measured : DynamicElementsSequence
    {
        public float Delay(float common, params List<DynamicElementDelay> entries) => CalculateSequenceDelay(entries, common);
    }

    [Fact]
    public void Endless_elements_hold_nobody_up()
    {
        var half = Element(new TweenSettings { target = new("Thing"), duration = 0.5f });
        Assert.Equal(1.3f, new Measured().Delay(0.1f, new() { animationTween = half, delay = 0.2f, loops = 2 }, new() { animationTween = half, loops = -1 }), 5);
    }

    [Fact]
    public void A_screen_has_come_even_while_the_game_stands_still()
    {
        var screen = Open<DynamicElementsSequence>("kit-motion");
        int shown = 0;
        screen.OnUiItemShown += () => shown++;
        Clock.Scale = 0;
        screen.PlayShowTransition();
        Run(0.5);
        Assert.Equal(0, shown);
        Run(0.3);
        Assert.Equal(1, shown);
    }
}
