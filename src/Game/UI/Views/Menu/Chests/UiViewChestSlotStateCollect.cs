using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewChestSlotStateCollect : UiView
{
    [Bound] public Label TextOpen = null!;
}
