using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

public sealed class MoveAnimationTween(TweenSettings settings) : AnimationTween<Vector3>(settings, settings.target.Transform.Position, settings.vectorValue)
{
    readonly Transform thing = settings.target.Transform;

    protected override ShareTween MoveTo(Vector3 value, float seconds) => thing.MoveTo(value, seconds);
    protected override void Set(Vector3 value) => thing.Position = value;
}
