using Brakkel.Engine;

namespace Brakkel.UI;

/// Cards that lie face down, and above them the best that may be among them.
public class UiViewLottery : UiViewCanvasGroup
{
    [Bound] public Button CloseButton = null!;
    [Bound] public UiViewLotteryItem MainRewardSlot = null!;
    [Bound] public List<UiViewLotteryItem> LotteryItems = [];

    /// All cards on their faces again.
    public void ResetViewParams()
    {
        foreach (var item in LotteryItems)
            item.Cover();
        MainRewardSlot.Clear();
        MainRewardSlot.VfxMainReward.IsActive = true;
    }

    public sealed class Factory : ViewFactory<UiViewLottery>;
}
