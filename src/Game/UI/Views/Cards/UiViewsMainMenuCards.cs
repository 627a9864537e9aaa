using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The player's deck, and below it all cards, including those that haven't been found yet.</summary>
public class UiViewsMainMenuCards : UiViewCanvasGroup
{
    [Bound] public UiViewCardsTab[] tabs = [];
    [Bound] public UiViewCardSlot[] slots = [];
    [Bound] public CollectionCardBase CollectionSlots = null!, CollectionCardsInDeck = null!, CollectionCardsInCollection = null!, CollectionCardsInComingSoon = null!;
    [Bound] public CollectionFactionBonus FactionsBonuses = null!;
    [Bound] public CollectionFactionFilterButton FactionsFilterButtons = null!;
    [Bound] public RectTransform cardsContent = null!, scrollContent = null!;
    [Bound] public ScrollList scrollRect = null!;
    [Bound] public UiViewCardToolTipView uiViewCardGroupPowerToolTipView = null!, uiViewCardFactionToolTipView = null!;
    [Bound(Optional = true)] public float hideToolTipInterval = 4;
    [Bound] public Label FactionsBonusesTitle = null!;
    [Bound] public SceneObject CardReplaceRoot = null!;
    [Bound] public Label replaceCardText = null!, CardsFoundText = null!;
}
