using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.UI;
using R3;

namespace Brakkel.Modes;

/// What the lessons have in common in which the player picks his first cards: these are chosen for him, and the hand goes from one to the next.
public abstract class CardTutorialPart : TutorialPartBase
{
    protected UiViewsIngameCardSelectPresenter ingameCardSelectPresenter = null!;
    protected UiViewsIngameMainPresenter ingameMainPresenter = null!;
    /// Until the player touches a card.
    CompositeDisposable handFloatingDisposable = [];

    protected static LevelEvents Level => Hub.EventsService.LevelEvents;

    List<Transform> Items => ingameCardSelectPresenter.View.GetViewCardItems().GetItems().ConvertAll(static item => item.Transform);

    protected override void OnInit()
    {
        ingameCardSelectPresenter = uiManagerService.GetPresenter<UiViewsIngameCardSelectPresenter>();
        ingameMainPresenter = uiManagerService.GetPresenter<UiViewsIngameMainPresenter>();
    }

    /// The next choice is between the cards of the step's parameters from the first to the last; one on screen changes at once.
    protected void ForceCards(Range parameters)
    {
        bool isShown = ingameCardSelectPresenter.IsShow();
        ingameCardSelectPresenter.SetForcedCards([.. StepInfo.parameters[parameters].Select(id => GetAndIfNoneAdd(cardsDataService, id))], forceReopen: isShown);
        if (isShown)
            PointAtCards();
        else
            ingameCardSelectPresenter.OnShow.Take(1).Subscribe(_ => PointAtCards()).AddTo(Disposables);
    }

    /// They are dealt first.
    void PointAtCards()
    {
        StopPointing();
        if (Items.Count == 0)
        {
            Log.Error("No card items");
            return;
        }
        handFloatingDisposable = [];
        viewTutorialPresenter.ShowLock();
        viewTutorialPresenter.View.AnimateIn(showBubble: false);
        // However the choice ends, the veil goes with it.
        ingameCardSelectPresenter.OnHide.Take(1).Subscribe(_ => Unlock()).AddTo(Disposables);
        ingameCardSelectPresenter.OnElementClicked += OnElementClicked;
        Streams.EveryFrame.Where(_ => Items is [var first, ..] && first.SceneObject.IsActiveInScene).Take(1).Subscribe(_ => LetHandWalk()).AddTo(handFloatingDisposable);
    }

    void LetHandWalk()
    {
        var items = Items;
        // Whatever the hand has not come to yet can be picked all the same.
        foreach (var item in items)
        {
            Hand.SetTarget(item, item.SceneObject);
            Hand.ActivateTargets();
        }
        Hand.SetHandTargetFloating(items, 0, handFloatingDisposable);
    }

    void OnElementClicked()
    {
        StopPointing();
        viewTutorialPresenter.View.HideHand();
        Hand.DeactivateHighlightOnly();
    }

    void StopPointing()
    {
        ingameCardSelectPresenter.OnElementClicked -= OnElementClicked;
        handFloatingDisposable.Dispose();
    }

    public override void Dispose()
    {
        StopPointing();
        base.Dispose();
    }
}
