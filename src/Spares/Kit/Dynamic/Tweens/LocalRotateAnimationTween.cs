using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

public sealed class LocalRotateAnimationTween(TweenSettings settings) : AnimationTween<Vector3>(settings, settings.target.Transform.LocalEulerAngles, settings.vectorValue)
{
    readonly Transform thing = settings.target.Transform;

    protected override ShareTween MoveTo(Vector3 value, float seconds) => thing.LocalRotateTo(value, seconds);
    protected override void Set(Vector3 value) => thing.LocalEulerAngles = value;
}
