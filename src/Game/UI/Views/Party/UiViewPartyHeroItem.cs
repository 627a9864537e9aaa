using Brakkel.Engine;

namespace Brakkel.UI;

/// So many cards of one hero.
public class UiViewPartyHeroItem : UiView
{
    [Bound] public Label role = null!;
    [Bound] public Image icon = null!;
    [Bound] public Button increaseButton = null!, decreaseButton = null!;
    [Bound] public Label counter = null!;
    public string roleId = "", roleName = "";
}
