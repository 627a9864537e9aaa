using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewChestSlotStateProgress : UiView
{
    [Bound] public Label TextTime = null!;
}
