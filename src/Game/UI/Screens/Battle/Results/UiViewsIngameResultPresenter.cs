using Brakkel.Engine;
using Brakkel.Events;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// The end of a level. The player leaves it with one answer.
public abstract class UiViewsIngameResultPresenter<TView> : UiPresenter<TView>, IBackButtonHandler where TView : UiViewCanvasGroup
{
    [Inject] UiSettings uiSettings = null!;
    [Inject] protected IEventsService events = null!;

    public override void Initialize()
    {
        base.Initialize();
        View.EnableButtonEffects();
        // Whoever leaves the battle in another way sees no result of it any more.
        events.LevelEvents.OnLevelExit.Where(_ => IsShow()).Subscribe(_ => Hide()).AddTo(Disposables);
        View.Hide();
    }

    public override void Show()
    {
        base.Show();
        View.Transform.SetAsLastSibling();
        View.FadeIn();
    }

    public bool OnBackButtonPressed()
    {
        Close();
        return true;
    }

    protected void Close()
    {
        if (View.TakeAnswer())
            HideWithAnimation(Leave);
    }

    /// The screen is gone.
    protected abstract void Leave();

    public override void HideWithAnimation(Action? complete = null)
    {
        UiSounds.Play("popup_disappear");
        View.FadeOut(uiSettings.DelayHideSeconds, () =>
        {
            Hide();
            complete?.Invoke();
        });
    }
}
