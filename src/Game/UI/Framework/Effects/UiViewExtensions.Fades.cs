using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

public static partial class UiViewExtensions
{
    const float FadeTime = 0.5f;

    /// The body grows from this size, a little too far, and rests.
    const float SmallBody = 0.8f, GrowTime = 0.26f;

    const float QuickFade = 1 / 6f;

    /// A view that was just shown pops up.
    public static void FadeIn(this UiViewCanvasGroup view, Action? complete = null) => view.FadeIn(view.Body, view.CanvasGroup, complete);

    public static TweenSequence FadeIn(this UiView view, RectTransform rectTransform, CanvasGroup canvasGroup, Action? complete = null)
    {
        // One that is shown again while it still grows must not keep the size of that moment.
        Tweens.Kill((rectTransform, nameof(FadeIn)));
        var rest = rectTransform.LocalScale;
        canvasGroup.Alpha = 0;
        rectTransform.LocalScale = rest * SmallBody;
        return Tweens.Sequence()
            .Append(Tweens.Float(0, 1, GrowTime, share => rectTransform.LocalScale = rest * (SmallBody + (1 - SmallBody) * Popped(share))).Eased(Ease.Linear))
            .Join(canvasGroup.FadeTo(1, FadeTime).Eased(Ease.OutQuint))
            .InRealTime().Unstoppable().TiedTo(canvasGroup.SceneObject).WithId((rectTransform, nameof(FadeIn)))
            .WhenCompleted(() => complete?.Invoke())
            .WhenKilled(() => rectTransform.LocalScale = rest);
    }

    /// Quickly to 1, almost a third of the way beyond it, and back.
    static float Popped(float share)
    {
        const float swing = 3.4f;
        float left = share - 1;
        return 1 + left * left * ((swing + 1) * left + swing);
    }

    /// Leaves the view there, but not to be seen. Without a canvas group nothing happens.
    public static void FadeOut(this UiViewCanvasGroup view, float durationTimeSeconds, Action? complete)
    {
        if (view.CanvasGroup.Exists())
            Fade(view.CanvasGroup, durationTimeSeconds, complete).TiedTo(view.SceneObject);
    }

    public static void FadeOut(this UiViewCanvasGroup view, Action? complete = null) => Fade(view.CanvasGroup, QuickFade, complete);
    public static void FadeOut(this UiView view, CanvasGroup canvasGroup, Action? complete = null) => Fade(canvasGroup, QuickFade, complete);
    public static void FadeOut(this UiView view, CanvasGroup canvasGroup, float fadeTime, Action? complete = null) => Fade(canvasGroup, fadeTime, complete);

    static ShareTween Fade(CanvasGroup canvasGroup, float seconds, Action? complete) =>
        canvasGroup.FadeTo(0, seconds).Eased(Ease.InQuad).InRealTime().Unstoppable().WhenCompleted(() => complete?.Invoke());
}
