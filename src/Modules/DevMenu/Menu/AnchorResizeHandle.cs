using Brakkel.Engine;

namespace Modules.DevMenu;

/// Drawn up or down, it takes the lower edge of the menu along.
public class AnchorResizeHandle : Control, IDragged
{
    /// The name of the object that is resized; this one lies in it.
    string target = "";

    public void WhenDragged(PointerEvent pointer)
    {
        for (var above = Transform.Parent; above.Exists(); above = above.Parent)
            if (above is RectTransform rect && above.SceneObject.Name == target)
                rect.AnchorMin = rect.AnchorMin with { Y = Math.Clamp(pointer.Position.Y / Application.ScreenSize.Height, 0, 0.9f) };
    }
}
