using Brakkel.Analytics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using R3;

namespace Brakkel.Modes;

/// The base of all lessons. One tells that it starts when the player sees something of it, and ends once, with <see cref="FinishStep"/>;
/// whatever it still waits for ends with it.
public abstract class TutorialPartBase : ITutorialStep
{
    protected ILocalizationProvider localizationProvider = null!;
    protected UiViewTutorialPresenter viewTutorialPresenter = null!;
    protected UIManagerService uiManagerService = null!;
    protected ICardsDataService cardsDataService = null!;
    protected IStateChangeController stateChangeController = null!;
    protected QuestsController questsController = null!;
    protected Subject<int> onComplete = new();
    protected Subject<Unit> onStart = new();
    /// Looks whether the control that the veil leaves free is still there.
    readonly SerialDisposable watch = new();

    protected CompositeDisposable Disposables { get; private set; } = [];

    public virtual Observable<int> OnComplete => onComplete;
    public virtual Observable<Unit> OnStart => onStart;
    public virtual TutorialStepInfo StepInfo { get; set; } = null!;
    public virtual int Index { get; private set; }

    protected DialogHandWidget Hand => viewTutorialPresenter.HandWidget;
    protected static ServicesHub Hub => ServicesHub.Instance;

    public void Init(TutorialStepInfo stepInfo, ILocalizationProvider localizationProvider, UiViewTutorialPresenter viewTutorialPresenter, UIManagerService uiManagerService,
        ICardsDataService cardsDataService, IStateChangeController stateChangeController, QuestsController questsController)
    {
        (this.localizationProvider, this.viewTutorialPresenter, this.uiManagerService) = (localizationProvider, viewTutorialPresenter, uiManagerService);
        (this.cardsDataService, this.stateChangeController, this.questsController) = (cardsDataService, stateChangeController, questsController);
        (onComplete, onStart, Disposables) = (new(), new(), []);
        (StepInfo, Index) = (stepInfo, stepInfo.Index);
        OnInit();
    }

    public virtual void Activate() => DoActivate();
    public virtual void ForceFinishStep() => FinishStep();

    /// Takes the screens that it needs.
    protected virtual void OnInit() { }
    protected abstract void DoActivate();
    /// Removes what does not lie in <see cref="Disposables"/>.
    protected virtual void OnFinishStep() { }

    protected void TellStart() => onStart.OnNext(Unit.Default);

    protected void FinishStep()
    {
        OnFinishStep();
        watch.Disposable = null;
        Hand.DeactivateTargets();
        viewTutorialPresenter.HideWithAnimation();
        TutorialEventsHelper.SendAnalytics(StepInfo);
        onComplete.OnNext(Index);
        Dispose();
    }

    public virtual void Dispose()
    {
        watch.Disposable = null;
        Disposables.Dispose();
    }

    /// The lesson goes on, and waits for nothing of what it has waited for.
    protected void ForgetSubscriptions()
    {
        Disposables.Dispose();
        Disposables = [];
    }

    /// In real time, and not before all signals that wait for the next frame have been heard.
    protected void DelayedRxCall(float delay, Action action) =>
        Streams.Timer(delay, realTime: true).SelectMany(static _ => Streams.NextFrame()).SelectMany(static _ => Streams.NextFrame())
            .Subscribe(_ => action()).AddTo(Disposables);

    protected string? GetParameter(int index) => StepInfo.parameters.ElementAtOrDefault(index);

    /// The player's first card of this kind. Whoever has none gets one.
    protected static uint GetAndIfNoneAdd(ICardsDataService cardsDataService, string cardId) =>
        cardsDataService.GetFirstCard(cardId)?.Id ?? cardsDataService.AddNewCard(cardId, updateCache: true);

    /// The veil covers the screen, and the player can press nothing but this control. If it cannot be pressed, or later goes away,
    /// there is no veil: nobody stands before a screen that he cannot leave. Tells whether there is one.
    protected bool LockOn(Control control, SceneObject? highlight = null, Transform? hand = null, bool invertHandY = false, bool invertHandX = false)
    {
        Hand.DeactivateTargets();
        if (!control.Exists() || !control.CanBeUsed)
        {
            Unlock();
            return false;
        }
        Hand.SetTarget(hand ?? control.Transform, highlight ?? control.SceneObject, invertHandY, invertHandX);
        bool isVeiled = viewTutorialPresenter.IsShow();
        viewTutorialPresenter.ShowLock();
        if (!isVeiled)
            viewTutorialPresenter.View.AnimateIn(showBubble: false);
        Hand.ActivateTargets();
        watch.Disposable = Streams.EveryFrame.Where(_ => !control.Exists() || !control.IsWorking).Take(1).Subscribe(_ => Unlock());
        return true;
    }

    protected void Unlock()
    {
        watch.Disposable = null;
        Hand.DeactivateTargets();
        viewTutorialPresenter.Hide();
    }
}
