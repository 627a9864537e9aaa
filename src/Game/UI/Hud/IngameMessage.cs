using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A floating text in the battle.</summary>
public class IngameMessage : Component
{
    const float FadeTime = 0.2f, Rise = 0.3f;

    [Bound] WorldText label = null!;
    [Bound(Optional = true)] string messageFormat = "";
    /// <summary>The animation of the whole message: appear, stay and fade out. Created once and restarted, because messages are reused.</summary>
    ShareTween? life;
    Vector3 start;
    float stay;
    Transform? lookAtTranform;
    Quaternion rotation;
    Vector3 scale;

    public WorldText Label => label;

    protected override void WhenCreated() => (rotation, scale) = (Transform.Rotation, Transform.LocalScale);

    public void Initialize(string text, Transform lookingTarget)
    {
        (Transform.Rotation, Transform.LocalScale) = (rotation, scale);
        label.Text = messageFormat.Fill(text);
        lookAtTranform = lookingTarget;
    }

    /// <summary>Makes the message rise for the given time, then fade out and return to its pool.</summary>
    public void Float(float seconds)
    {
        (start, stay) = (Transform.LocalPosition, seconds);
        label.Alpha = 0;
        life ??= Tweens.Float(0, 1, 0, Show).Eased(Ease.Linear).TiedTo(this).WhenCompleted(() => SceneObjectPool.Deactivate(SceneObject));
        life.Restart(seconds + FadeTime);
    }

    void Show(float share)
    {
        float time = share * (stay + FadeTime);
        label.Alpha = time < stay ? Ease.OutQuad.At(time / FadeTime) : 1 - Ease.OutQuad.At((time - stay) / FadeTime);
        Transform.LocalPosition = start + Transform.Up * (Rise * Ease.OutQuad.At(time / stay));
    }

    protected override void WhenUpdated()
    {
        if (lookAtTranform.Exists())
            Transform.LookAt(Transform.Position + lookAtTranform.Forward);
    }

    protected override void WhenDisabled() => life?.Kill();
}
