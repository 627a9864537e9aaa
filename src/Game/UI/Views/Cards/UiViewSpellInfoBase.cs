using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Describes the effect of a spell with a text and a number.</summary>
public class UiViewSpellInfoBase : Component
{
    [Bound] Label description = null!, spellCount = null!;

    public string Description { get => description.Text; set => description.Text = value; }
    public string SpellCount { get => spellCount.Text; set => spellCount.Text = value; }
}
