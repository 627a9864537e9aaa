using Brakkel.Composition;

namespace Brakkel.UI;

/// Shows one after the other what the player has already got. Chests have a show of their own.
public interface IRewardsPopup
{
    /// Whoever asks before he gives them can tell which cards are new.
    List<UiViewRewardsPresenter.RewardInfo> GetInfos(List<RewardData> rewards);
    void ShowRewards(List<UiViewRewardsPresenter.RewardInfo> rewards, Action? onHide = null);
}
