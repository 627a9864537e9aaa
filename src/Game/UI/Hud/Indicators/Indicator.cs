using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>An arrow at the edge of the screen. At a rotation of 0 it points up.</summary>
public sealed class Indicator : Component
{
    [Bound] Transform imageRoot = null!;
    RectTransform rectTransform = null!, imageRectTransform = null!;

    public RectTransform ImageRoot => imageRectTransform;

    protected override void WhenCreated() => (rectTransform, imageRectTransform) = ((RectTransform)Transform, (RectTransform)imageRoot);

    public void SetState(bool isActive) => imageRoot.SceneObject.IsActive = isActive;
    public void SetPosition(Vector2 position) => rectTransform.AnchoredPosition = position;
    public void SetRotation(float angle) => rectTransform.LocalEulerAngles = new(0, 0, angle);
}
