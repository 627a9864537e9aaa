using Brakkel.Engine;

namespace Brakkel.UI;

/// How many cards of one rarity a chest promises.
public class UiViewCardRarityAmount : UiView
{
    [Bound] public Label CardAmount = null!, RarityText = null!;
}
