using Brakkel.Engine;
using R3;

namespace Modules.DevMenu.V1;

/// <summary>A button that can be dragged. Releasing it after a drag doesn't count as a click.</summary>
public class DraggableButton : Component, IDragged, IDragEnded
{
    [Bound] Button button = null!;
    [Bound] Image image = null!;
    Color imageStartColor;

    public event Action? OnClick;

    protected override void WhenCreated()
    {
        imageStartColor = image.Color;
        button.Clicked.Add(Click);
    }

    void IDragged.WhenDragged(PointerEvent pointer)
    {
        button.Clicked.Remove(Click);
        if (((RectTransform)Transform.Parent!).FromWindow(pointer.Position) is { } at)
            Transform.LocalPosition = new(at - ((RectTransform)Transform).Rect.Center, 0);
    }

    void IDragEnded.WhenDragEnded(PointerEvent pointer) => button.Clicked.Add(Click);

    void Click(Unit _) => OnClick?.Invoke();

    public void ShowImage() => image.Color = imageStartColor;
    public void HideImage() => image.Color = Color.Clear;
}
