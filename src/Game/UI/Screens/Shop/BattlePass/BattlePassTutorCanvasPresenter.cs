using Brakkel.Platform;
using R3;

namespace Brakkel.UI;

/// Explains the pass on one page.
public sealed class BattlePassTutorCanvasPresenter : TransientUiPresenter<BattlePassTutorCanvas.Factory, BattlePassTutorCanvas>, IBackButtonHandler
{
    const float FadeTime = 0.4f;

    public override void Show()
    {
        base.Show();
        View!.Transform.SetAsLastSibling();
        View.FadeIn();
        View.BackgroundButton.Clicked.Subscribe(_ => HideSelf()).AddTo(TransientDisposables!);
    }

    void HideSelf()
    {
        if (!View!.TakeAnswer())
            return;
        UiSounds.Play("popup_disappear");
        View.FadeOut(FadeTime, Hide);
    }

    public bool OnBackButtonPressed()
    {
        HideSelf();
        return true;
    }
}
