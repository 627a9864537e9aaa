using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewChestSlotStateLock : UiView
{
    [Bound] public Label TextTime = null!, TextTapToUnlock = null!;
}
