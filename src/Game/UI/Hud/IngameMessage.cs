using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// Words that float in the battle. Whoever shows them moves and fades them.
public class IngameMessage : Component
{
    [Bound] WorldText label = null!;
    [Bound(Optional = true)] string messageFormat = "";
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

    protected override void WhenUpdated()
    {
        if (lookAtTranform.Exists())
            Transform.LookAt(Transform.Position + lookAtTranform.Forward);
    }

    protected override void WhenDisabled() => Tweens.Kill(Transform);
}
