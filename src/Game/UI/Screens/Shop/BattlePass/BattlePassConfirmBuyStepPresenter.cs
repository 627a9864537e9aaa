using R3;

namespace Brakkel.UI;

/// <summary>Asks the player to confirm before gems are paid for the next step of the battle pass.</summary>
public sealed class BattlePassConfirmBuyStepPresenter : UiPresenter<UiViewBattlePassConfirmBuyStep>, IBackButtonHandler
{
    /// <summary>Receives the player's answer. It isn't called when the player closes the popup with the back button.</summary>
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
        View.FadeIn();
        confirmBuyAction = action;
    }

    void Answer(bool isConfirmed)
    {
        var tell = confirmBuyAction;
        confirmBuyAction = null;
        View.Dismiss(Hide);
        tell?.Invoke(isConfirmed);
    }

    public bool OnBackButtonPressed()
    {
        confirmBuyAction = null;
        Answer(false);
        return true;
    }
}
