using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

public sealed class AnchoredMoveAnimationTween(TweenSettings settings) : AnimationTween<Vector2>(settings, ((RectTransform)settings.target.Transform).AnchoredPosition, new(settings.vectorValue.X, settings.vectorValue.Y))
{
    readonly RectTransform thing = (RectTransform)settings.target.Transform;

    protected override ShareTween MoveTo(Vector2 value, float seconds) => thing.AnchoredMoveTo(value, seconds);
    protected override void Set(Vector2 value) => thing.AnchoredPosition = value;
}
