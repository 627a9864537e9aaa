using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The squad's extra damage against one faction of enemies.</summary>
public class UiViewFactionBonus : UiView
{
    [Bound] public Image Icon = null!;
    [Bound] public Label Text = null!;

    public string FactionId { get; set; } = "";
}
