using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

public sealed class ScaleAnimationTween(TweenSettings settings) : AnimationTween<Vector3>(settings, settings.target.Transform.LocalScale, settings.vectorValue)
{
    readonly Transform thing = settings.target.Transform;

    protected override ShareTween MoveTo(Vector3 value, float seconds) => thing.ScaleTo(value, seconds);
    protected override void Set(Vector3 value) => thing.LocalScale = value;
}
