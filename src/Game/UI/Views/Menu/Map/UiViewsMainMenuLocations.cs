using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The page with the campaign map and everything around it.</summary>
public class UiViewsMainMenuLocations : UiViewCanvasGroup
{
    [Bound] public Button ButtonBattle = null!;
    [Bound] public AdBeforeLevelPanel AdBeforeLevelPanel = null!;
    [Bound] public UiParticles ButtonBattleCrashParticles = null!;
    [Bound] public CardsCountNotification CardsCountNotification = null!;
    [Bound] public Button ButtonQuests = null!;
    [Bound(Optional = true)] public Button? ButtonSubscription;
    [Bound] public Animator QuestsAnimator = null!;
    [Bound] public SceneObject QuestsToClaimIcon = null!;
    [Bound(Optional = true)] public Label? QuestsToClaimCount;
    [Bound] public ScrollList ScrollRect = null!;
    [Bound] public CollectionChestSlotItem CollectionChestSlotItems = null!;
    /// <summary>The chapters on the map, in order.</summary>
    [Bound] public List<UiViewLocation> Locations = [];
    [Bound] public SceneObject HandBattleTargetContainer = null!;
    [Bound] public UiViewMainLocationOfferCollection UiViewMainLocationOfferCollection = null!, UiViewMainLocationSpecialOfferCollection = null!;
    [Bound] public CascadeEventWidgetView CascadeEventWidgetView = null!;
    [Bound] public UiViewGroupPower GroupPower = null!;
    [Bound] public Label CurrentLevelText = null!;
    [Bound] public Button GetFreeGemsButton = null!;
    [Bound] public UiViewPvPBattleButton UiViewPvPBattleButton = null!;
    [Bound] public UiViewBattlePassMainMenuPanel uiViewBattlePassMainMenuPanel = null!;
    [Bound] public SceneObject TrialOfferContainer = null!;
}
