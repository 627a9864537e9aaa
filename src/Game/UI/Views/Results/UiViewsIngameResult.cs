using Brakkel.Engine;

namespace Brakkel.UI;

/// What victory and defeat have in common.
public abstract class UiViewsIngameResult : UiViewCanvasGroup
{
    [Bound] public Button ButtonClose = null!;
    /// The sheet with all the rewards.
    [Bound] public SceneObject Loot = null!;
    [Bound] public CollectionRewardSlotItems CollectionRewardSlotItems = null!;
    [Bound] public CollectionRewardSlotCardItems CollectionRewardSlotCardItems = null!;
    [Bound] public OfferRewardItemCollection AdBeforLevelRewardCollection = null!;
    [Bound] public Transform AdBeforLevelRewardsContainer = null!;
    /// Gives way to the score of a duel.
    [Bound] public SceneObject Crown = null!;
    [Bound] public UiViewPvPAvatarWin PvPAvatarWin = null!;
}
