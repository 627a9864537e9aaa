using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A place for a card in the deck.</summary>
public class UiViewCardSlot : UiView
{
    [Bound] public SceneObject unlocked = null!, locked = null!;
    [Bound] public Image slotFree = null!;
}
