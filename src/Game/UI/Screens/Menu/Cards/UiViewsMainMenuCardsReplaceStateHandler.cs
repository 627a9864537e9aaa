using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// Puts a card into a full deck: it is lifted, the player taps the card that makes room, and it flies there.
public sealed class UiViewsMainMenuCardsReplaceStateHandler
{
    static readonly int Active = Animator.Id("Active");

    readonly UiViewsMainMenuCards view;
    readonly List<UiViewCardItem> deckSlots;
    readonly Action<int, uint> completeAction;
    readonly LayoutGroup cardsRoot;
    readonly Margins cardsInitialPadding;
    UiViewCardItem? selectedCardView;
    Transform? selectedCardInitialRoot;
    int selectedCardSiblingIndex;
    ReplaceCardState state;
    /// The tile may be given another card while it is lifted.
    uint selectedCard;
    Tween? flight;

    /// The handler gets the place in the deck, and the card that belongs there now.
    public UiViewsMainMenuCardsReplaceStateHandler(UiViewsMainMenuCards view, List<UiViewCardItem> deckSlots, Action<int, uint> completeAction)
    {
        (this.view, this.deckSlots, this.completeAction) = (view, deckSlots, completeAction);
        cardsRoot = view.CollectionCardsInCollection.GetCollectionRoot.GetComponent<LayoutGroup>()!;
        cardsInitialPadding = cardsRoot.Padding;
        view.CardReplaceRoot.IsActive = false;
    }

    public bool IsReplaceInProgress => state != ReplaceCardState.None;
    public bool IsSelectingSlot => state == ReplaceCardState.SelectingSlot;

    static GameTimingsData Timings => DataHub.Instance.GameTimings;

    public void StartCardReplace(UiViewCardItem card)
    {
        (state, selectedCardView, selectedCard) = (ReplaceCardState.SelectingSlot, card, card.cardId);
        view.scrollRect.VerticalNormalizedPosition = 1;
        (selectedCardInitialRoot, selectedCardSiblingIndex) = (card.Transform.Parent, card.Transform.SiblingIndex);
        view.CardReplaceRoot.IsActive = true;
        Place(card, view.CardReplaceRoot.Transform);
        SetChoosable(true);
        // The others make room, below.
        cardsRoot.Padding = cardsInitialPadding with { Top = cardsInitialPadding.Top - Timings.ReplaceCardCardsListOffset };
        card.SetButtonsPanelVisibility(false);
    }

    static void Place(UiViewCardItem card, Transform root)
    {
        card.Transform.SetParent(root, keepsWorldPlace: false);
        var rect = (RectTransform)card.Transform;
        rect.AnchorMin = rect.AnchorMax = new Vector2(0.36f, 0.5f);
        rect.AnchoredPosition = Vector2.Zero;
    }

    /// What is tapped while the card flies does not count.
    public void ConfirmCardReplace(UiViewCardItem target)
    {
        if (state != ReplaceCardState.SelectingSlot || target == selectedCardView || !deckSlots.Contains(target))
            return;
        SetChoosable(false);
        state = ReplaceCardState.Replacing;
        if (Timings.ReplaceCardFlyTime > 0)
            flight = selectedCardView!.Transform.MoveTo(target.Transform.Position, Timings.ReplaceCardFlyTime).Eased(Timings.ReplaceCardFlyCurve).InRealTime()
                .TiedTo(selectedCardView).WhenCompleted(() => Complete(target));
        else
            Complete(target);
    }

    void Complete(UiViewCardItem target)
    {
        ResetReplaceState();
        completeAction(target.index, selectedCard);
    }

    /// A card that flies already is there at once: the deck may be gone a moment later.
    public void CancelCardReplace()
    {
        if (IsSelectingSlot)
            ResetReplaceState();
        else
            flight?.Complete();
    }

    void ResetReplaceState()
    {
        SetChoosable(false);
        cardsRoot.Padding = cardsInitialPadding;
        selectedCardView!.Transform.SetParent(selectedCardInitialRoot, keepsWorldPlace: false);
        selectedCardView.Transform.SiblingIndex = selectedCardSiblingIndex;
        view.CardReplaceRoot.IsActive = false;
        (state, selectedCardView) = (ReplaceCardState.None, null);
    }

    void SetChoosable(bool value)
    {
        foreach (var card in deckSlots)
            card.cardAnimator.SetBool(Active, value);
    }
}
