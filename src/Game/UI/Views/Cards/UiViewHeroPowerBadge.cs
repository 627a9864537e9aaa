using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewHeroPowerBadge : UiView
{
    [Bound] Label groupPower = null!;

    public string GroupPower { set => groupPower.Text = value; }
}
