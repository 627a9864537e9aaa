using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>A page of help. A press anywhere closes it.</summary>
public abstract class HelpPagePresenter<TFactory, TView>(Func<TView, Button> background) : TransientUiPresenter<TFactory, TView>, IBackButtonHandler
    where TFactory : ViewFactory<TView>
    where TView : UiViewCanvasGroup
{
    const float FadeTime = 0.4f;

    public override void Show()
    {
        base.Show();
        View!.Transform.SetAsLastSibling();
        View.FadeIn();
        background(View).Clicked.Subscribe(_ => HideSelf()).AddTo(TransientDisposables!);
    }

    void HideSelf() => View!.Dismiss(FadeTime, Hide);

    public bool OnBackButtonPressed()
    {
        HideSelf();
        return true;
    }
}
