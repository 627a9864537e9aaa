using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewFactionFilterButton : UiView
{
    [Bound] public Image Image = null!;
    [Bound] public Button Button = null!;
    public string faction = "";
}
