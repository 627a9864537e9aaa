using Brakkel.Engine;

namespace Modules.DevMenu;

public class ColorView : FoldingView<ColorModel>
{
    [Bound] ColorPicker colorPicker = null!;
    [Bound] Slider alphaSlider = null!;
    [Bound] SceneObject colorEditorObject = null!;

    protected override void Open()
    {
        ShowLabel(Model.Label);
        alphaSlider.Changed.Add(alpha => colorPicker.Choose(colorPicker.CurrentColor with { A = alpha }));
        colorPicker.OnColorChanged += color => Model.Value = color;
    }

    internal override void ShowValue()
    {
        colorPicker.CurrentColor = Model.Value;
        alphaSlider.SetSilently(Model.Value.A);
        ShowFolded(colorEditorObject, !Model.IsCollapsed);
    }

    void SetEditorState(bool isOpen) => Model.IsCollapsed = !isOpen;
    void RevertColor() => Model.Value = Model.DefaultColor;
}
