using R3;

namespace Brakkel.UI;

/// Asks before gems are paid for the next step.
public sealed class BattlePassConfirmBuyStepPresenter : UiPresenter<UiViewBattlePassConfirmBuyStep>, IBackButtonHandler
{
    /// Hears the answer; nothing when the player just goes back.
    Action<bool>? confirmBuyAction;

    public override void Initialize()
    {
        base.Initialize();
        View.EnableButtonEffects();
        View.ExiteButton.Clicked.Subscribe(_ => Answer(false)).AddTo(Disposables);
        View.ConfirmBuy.Clicked.Subscribe(_ => Answer(true)).AddTo(Disposables);
        Hide();
    }

    public void ShowConfirmBuyStep(Action<bool> action, int price)
    {
        Show();
        View.StepPrice.Text = $"{price}";
        View.Transform.SetAsLastSibling();
        confirmBuyAction = action;
    }

    void Answer(bool isConfirmed)
    {
        var tell = confirmBuyAction;
        confirmBuyAction = null;
        Hide();
        tell?.Invoke(isConfirmed);
    }

    public bool OnBackButtonPressed()
    {
        confirmBuyAction = null;
        Hide();
        return true;
    }
}
