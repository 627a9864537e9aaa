using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

/// <summary>Fades an object in or out. The object can't be used until the fade has ended.</summary>
public sealed class FadeAnimationTween(TweenSettings settings) : AnimationTween<float>(settings, settings.target.GetOrAddComponent<CanvasGroup>().Alpha, settings.floatValue)
{
    readonly CanvasGroup group = settings.target.GetOrAddComponent<CanvasGroup>();

    protected override ShareTween MoveTo(float value, float seconds) =>
        group.FadeTo(value, seconds).WhenStarted(() => group.IsInteractable = false).WhenCompleted(() => group.IsInteractable = true);

    protected override void Set(float value) => group.Alpha = value;
}
