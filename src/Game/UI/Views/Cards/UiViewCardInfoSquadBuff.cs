using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewCardInfoSquadBuff : UiView
{
    [Bound] Label description = null!;

    public string SquadBuffDescription { set => description.Text = value; }
}
