using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The lottery: cards that lie face down, and above them the main reward.</summary>
public class UiViewLottery : UiViewCanvasGroup
{
    [Bound] public Button CloseButton = null!;
    [Bound] public UiViewLotteryItem MainRewardSlot = null!;
    [Bound] public List<UiViewLotteryItem> LotteryItems = [];

    /// <summary>Turns all cards face down again.</summary>
    public void ResetViewParams()
    {
        foreach (var item in LotteryItems)
            item.Cover();
        MainRewardSlot.Clear();
        MainRewardSlot.VfxMainReward.IsActive = true;
    }

    public sealed class Factory : ViewFactory<UiViewLottery>;
}
