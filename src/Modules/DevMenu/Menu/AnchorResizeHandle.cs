using Brakkel.Engine;

namespace Modules.DevMenu;

/// <summary>A handle that moves the lower edge of the menu when it is dragged up or down.</summary>
public class AnchorResizeHandle : Control, IDragged
{
    /// <summary>The name of the object to resize, which must contain this handle.</summary>
    string target = "";

    public void WhenDragged(PointerEvent pointer)
    {
        for (var above = Transform.Parent; above.Exists(); above = above.Parent)
            if (above is RectTransform rect && above.SceneObject.Name == target)
                rect.AnchorMin = rect.AnchorMin with { Y = Math.Clamp(pointer.Position.Y / Application.ScreenSize.Height, 0, 0.9f) };
    }
}
