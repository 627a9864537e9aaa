using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The number of cards of one rarity in a chest.</summary>
public class UiViewCardRarityAmount : UiView
{
    [Bound] public Label CardAmount = null!, RarityText = null!;
}
