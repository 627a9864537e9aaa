using Brakkel.Engine;

namespace Brakkel.UI;

/// What a spell does, in words and one number.
public class UiViewSpellInfoBase : Component
{
    [Bound] Label description = null!, spellCount = null!;

    public string Description { get => description.Text; set => description.Text = value; }
    public string SpellCount { get => spellCount.Text; set => spellCount.Text = value; }
}
