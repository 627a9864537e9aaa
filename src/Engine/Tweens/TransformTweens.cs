using System.Numerics;

namespace Brakkel.Engine;

/// Moves, turns and scales of things in the scene.
public static class TransformTweens
{
    public static ValueTween<Transform> MoveTo(this Transform thing, Vector3 to, float seconds) =>
        Start(thing, static t => new(t.Position, 0), static (t, v) => t.Position = v.AsVector3(), new(to, 0), seconds);

    public static ValueTween<Transform> LocalMoveTo(this Transform thing, Vector3 to, float seconds) =>
        Start(thing, static t => new(t.LocalPosition, 0), static (t, v) => t.LocalPosition = v.AsVector3(), new(to, 0), seconds);

    public static ValueTween<Transform> ScaleTo(this Transform thing, Vector3 to, float seconds) =>
        Start(thing, static t => new(t.LocalScale, 0), static (t, v) => t.LocalScale = v.AsVector3(), new(to, 0), seconds);

    public static ValueTween<Transform> ScaleTo(this Transform thing, float to, float seconds) => thing.ScaleTo(new Vector3(to), seconds);

    /// The shortest way.
    public static ShareTween RotateTo(this Transform thing, Quaternion to, float seconds) => Turn(thing, to, seconds, isLocal: false);
    public static ShareTween RotateTo(this Transform thing, Vector3 degrees, float seconds) => thing.RotateTo(Angles.ToRotation(degrees), seconds);
    public static ShareTween LocalRotateTo(this Transform thing, Quaternion to, float seconds) => Turn(thing, to, seconds, isLocal: true);
    public static ShareTween LocalRotateTo(this Transform thing, Vector3 degrees, float seconds) => thing.LocalRotateTo(Angles.ToRotation(degrees), seconds);

    static TurnTween Turn(Transform thing, Quaternion to, float seconds, bool isLocal) => Tweens.Start(new TurnTween(thing, seconds, isLocal) { To = to });

    /// So many degrees around its own axes, also more than a full turn.
    public static ShareTween TurnBy(this Transform thing, Vector3 degrees, float seconds) => Tweens.Start(new TurnTween(thing, seconds, isLocal: true) { By = degrees });

    /// Turns until it faces a point, as that is seen from where the thing stands when it begins.
    public static ShareTween LookTo(this Transform thing, Vector3 point, float seconds) => Tweens.Start(new TurnTween(thing, seconds, isLocal: false) { Point = point });

    /// Knocks the scale by so much; it swings around where it was and comes to rest there.
    /// `vibrato` is swings a second, `elasticity` how far it swings to the other side.
    public static ShareTween PunchScale(this Transform thing, Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        Swing(thing, Scale, SetScale, SwingPath.Punch(by, seconds, vibrato, elasticity), seconds);

    public static ShareTween PunchPosition(this Transform thing, Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        Swing(thing, Place, SetPlace, SwingPath.Punch(by, seconds, vibrato, elasticity), seconds);

    /// In degrees.
    public static ShareTween PunchRotation(this Transform thing, Vector3 by, float seconds, int vibrato = 10, float elasticity = 1) =>
        Swing(thing, Turned, SetTurned, SwingPath.Punch(by, seconds, vibrato, elasticity), seconds);

    /// Jolts the scale to and fro around where it was. `randomness` is how many degrees a jolt may leave the line of the last one.
    public static ShareTween ShakeScale(this Transform thing, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
        Swing(thing, Scale, SetScale, SwingPath.Shake(strength, seconds, vibrato, randomness, fades), seconds);

    public static ShareTween ShakePosition(this Transform thing, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
        Swing(thing, Place, SetPlace, SwingPath.Shake(strength, seconds, vibrato, randomness, fades), seconds);

    static readonly Func<Transform, Vector3> Scale = static t => t.LocalScale, Place = static t => t.LocalPosition, Turned = static t => t.LocalEulerAngles;
    static readonly Action<Transform, Vector3> SetScale = static (t, v) => t.LocalScale = v, SetPlace = static (t, v) => t.LocalPosition = v, SetTurned = static (t, v) => t.LocalEulerAngles = v;

    static SwingTween Swing(Transform thing, Func<Transform, Vector3> get, Action<Transform, Vector3> set, SwingPath path, float seconds) =>
        Tweens.Start(new SwingTween(thing, get, set, path, seconds) { Ease = Ease.Linear });

    static ValueTween<Transform> Start(Transform thing, Func<Transform, Vector4> get, Action<Transform, Vector4> set, Vector4 to, float seconds) =>
        Tweens.Start(new ValueTween<Transform>(thing, get, set, to, seconds));
}
