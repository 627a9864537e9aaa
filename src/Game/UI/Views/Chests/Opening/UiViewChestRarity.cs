using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// The look of the chests of one rarity.
public class UiViewChestRarity : UiView
{
    [Bound] public ChestRarity ChestRarity;
}
