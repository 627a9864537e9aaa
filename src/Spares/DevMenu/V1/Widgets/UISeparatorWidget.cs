namespace Modules.DevMenu.V1;

public class UISeparatorWidget : UIWidget
{
    public void Init(string label) => Label = label;
}
