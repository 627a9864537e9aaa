using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A hero and the number of its cards in the squad.</summary>
public class UiViewPartyHeroItem : UiView
{
    [Bound] public Label role = null!;
    [Bound] public Image icon = null!;
    [Bound] public Button increaseButton = null!, decreaseButton = null!;
    [Bound] public Label counter = null!;
    public string roleId = "", roleName = "";
}
