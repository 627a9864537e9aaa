using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>An item from a chest: a card, or an amount of a currency that is shown like one.</summary>
public class UiViewChestCardSlotItem : UiView
{
    [Bound] public SceneObject unlocked = null!, locked = null!;
    [Bound] public UiViewCardItem UiViewCardItem = null!;
    [Bound] public UiViewCurrencyCardItem UiViewCurrencyCardItem = null!;
}
