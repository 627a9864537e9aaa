using Brakkel.Engine;

namespace Brakkel.UI;

/// A thing out of a chest: a card, or money that looks like one.
public class UiViewChestCardSlotItem : UiView
{
    [Bound] public SceneObject unlocked = null!, locked = null!;
    [Bound] public UiViewCardItem UiViewCardItem = null!;
    [Bound] public UiViewCurrencyCardItem UiViewCurrencyCardItem = null!;
}
