using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Lets the player rotate an object by dragging. After the release, it slows down and stops.</summary>
public class UiItemRotator : Component, IDragged, IDragEnded
{
    const float SpeedMinValue = 0.01f;

    [Bound] Transform targetObject = null!;
    float rotationSpedMultiplier, speedDecreaseCoeff = 0.5f;
    bool isDragging;
    float currentDragSpeed;
    Vector3 startItemRotation;

    protected override void WhenCreated() => startItemRotation = targetObject.EulerAngles;
    protected override void WhenEnabled() => targetObject.EulerAngles = startItemRotation;

    void IDragged.WhenDragged(PointerEvent pointer)
    {
        isDragging = true;
        Rotate(currentDragSpeed = pointer.Delta.X);
    }

    void IDragEnded.WhenDragEnded(PointerEvent pointer) => isDragging = false;

    protected override void WhenUpdated()
    {
        if (isDragging || MathF.Abs(currentDragSpeed) <= SpeedMinValue)
            return;
        Rotate(currentDragSpeed);
        currentDragSpeed *= speedDecreaseCoeff;
    }

    void Rotate(float delta) => targetObject.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, -rotationSpedMultiplier * delta * MathF.PI / 180);
}
