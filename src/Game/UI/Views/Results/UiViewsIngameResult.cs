using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The base class of the victory and defeat screens.</summary>
public abstract class UiViewsIngameResult : UiViewCanvasGroup
{
    [Bound] public Button ButtonClose = null!;
    /// <summary>The sheet with all the rewards.</summary>
    [Bound] public SceneObject Loot = null!;
    [Bound] public CollectionRewardSlotItems CollectionRewardSlotItems = null!;
    [Bound] public CollectionRewardSlotCardItems CollectionRewardSlotCardItems = null!;
    [Bound] public OfferRewardItemCollection AdBeforLevelRewardCollection = null!;
    [Bound] public Transform AdBeforLevelRewardsContainer = null!;
    /// <summary>Hidden during a duel, when its score is shown instead.</summary>
    [Bound] public SceneObject Crown = null!;
    [Bound] public UiViewPvPAvatarWin PvPAvatarWin = null!;
}
