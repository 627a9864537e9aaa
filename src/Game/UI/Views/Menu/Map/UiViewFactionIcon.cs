using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewFactionIcon : UiView
{
    [Bound] public Image Image = null!;
}
