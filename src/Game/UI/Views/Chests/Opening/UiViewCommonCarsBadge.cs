using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewCommonCarsBadge : UiView
{
    [Bound] public Label TextCount = null!;
}
