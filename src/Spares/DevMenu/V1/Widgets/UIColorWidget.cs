using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UIColorWidget : UIWidget
{
    [Bound] ColorPicker colorPicker = null!;
    [Bound] UISliderWidget alphaSlider = null!;

    public Color CurrentColor { set => colorPicker.CurrentColor = value; }

    public event Action<Color> OnColorChanged { add => colorPicker.OnColorChanged += value; remove => colorPicker.OnColorChanged -= value; }

    public void Init(string label, Color color, Action<Color>? onChange)
    {
        Label = label;
        CurrentColor = color;
        if (onChange is not null)
            OnColorChanged += onChange;
        alphaSlider.Init("Альфа канал", 1, 0, 1, alpha => colorPicker.Choose(colorPicker.CurrentColor with { A = alpha }));
    }
}
