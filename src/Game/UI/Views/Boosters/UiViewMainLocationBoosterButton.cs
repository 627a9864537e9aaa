using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>The button on the map that opens the boosters, with a balloon that explains them.</summary>
public class UiViewMainLocationBoosterButton : UiView
{
    static readonly int Active = Animator.Id("Active");

    [Bound] Image activeBoosterImage = null!, lockIcon = null!;
    [Bound] Animator buyBoosterButton = null!;
    /// <summary>The seconds after which the balloon disappears.</summary>
    [Bound] int timer;
    [Bound] public Button BuyBoosterButton = null!;
    CompositeDisposable? disposable;

    public bool IsActive { get; set; }

    public void SetStateActive()
    {
        Show(true);
        lockIcon.SceneObject.IsActive = false;
        IsActive = true;
    }

    public void SetStateDeActive()
    {
        lockIcon.SceneObject.IsActive = true;
        IsActive = false;
    }

    /// <summary>Shows the balloon, or hides it if it is already visible.</summary>
    public void ShowBalloon()
    {
        if (disposable is not null)
        {
            HideBalloon();
            return;
        }
        buyBoosterButton.SetBool(Active, true);
        disposable = [];
        Streams.Timer(timer, realTime: true).Subscribe(_ => HideBalloon()).AddTo(disposable);
    }

    void HideBalloon()
    {
        buyBoosterButton.SetBool(Active, false);
        disposable?.Dispose();
        disposable = null;
    }

    protected override void WhenDestroyed() => disposable?.Dispose();
}
