using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>The appearance of chests of one rarity.</summary>
public class UiViewChestRarity : UiView
{
    [Bound] public ChestRarity ChestRarity;
}
