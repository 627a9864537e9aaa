using Brakkel.Engine;

namespace Brakkel.UI;

/// The squad's extra damage against one faction of enemies.
public class UiViewFactionBonus : UiView
{
    [Bound] public Image Icon = null!;
    [Bound] public Label Text = null!;

    public string FactionId { get; set; } = "";
}
