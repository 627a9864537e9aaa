using Brakkel.Engine;

namespace Modules.DevMenu.V1;

public class UITumblerWidget : UIWidget
{
    [Bound] SceneObject onIndicator = null!, offIndicator = null!;
    [Bound] Button button = null!;
    [Bound] Image background = null!;
    [Bound] Color onColor, offColor;
    bool isOn;

    public void Init(string label, bool isOn, Action<bool>? onChange)
    {
        Label = label;
        Show(isOn);
        button.Clicked.Add(_ =>
        {
            Show(!this.isOn);
            onChange?.Invoke(this.isOn);
        });
    }

    void Show(bool isOn)
    {
        this.isOn = isOn;
        (onIndicator.IsActive, offIndicator.IsActive, background.Color) = (isOn, !isOn, isOn ? onColor : offColor);
    }
}
