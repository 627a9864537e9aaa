using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewChestSlotStateEmpty : UiView
{
    [Bound] public Label TextEmtylabel = null!;
}
