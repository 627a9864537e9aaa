using System.Numerics;
using Brakkel.Engine;

namespace Modules.DevMenu;

/// A plane on which a finger picks a place, or draws along it.
public class PickedArea : Component, IPointerDown, IDragged
{
    /// From 0 to 1 on both axes, from the lower left.
    public event Action<Vector2>? Picked;

    void IPointerDown.WhenPointerDown(PointerEvent pointer) => Pick(pointer);
    void IDragged.WhenDragged(PointerEvent pointer) => Pick(pointer);

    void Pick(PointerEvent pointer)
    {
        var rect = (RectTransform)Transform;
        if (pointer.Button == 0 && rect.FromWindow(pointer.Position) is { } at && rect.Rect is { Width: > 0, Height: > 0 } room)
            Picked?.Invoke(Vector2.Clamp((at - room.Min) / room.Size, Vector2.Zero, Vector2.One));
    }
}
