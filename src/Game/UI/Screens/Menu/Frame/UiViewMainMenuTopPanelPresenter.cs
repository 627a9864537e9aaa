using Brakkel.Composition;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// The strip above the pages of the menu: what the player has, and the way to the settings.
public sealed class UiViewMainMenuTopPanelPresenter(UiSchemeMainMenu scheme, UiViewPopupSettingsPresenter popupSettingsPresenter) : UiPresenter<UiViewMainMenuTopPanel>
{
    readonly Subject<Unit> goToShopSubject = new();

    CurrencyWidgetsPanel Panel => View.CurrencyWidgetsPanel;

    /// The player wants more of something that the shop sells.
    public Observable<Unit> OnGoToShop => goToShopSubject.AsObservable();
    public Observable<Unit> OnAddTickets => Panel.OnAddTickets;

    public override void Initialize()
    {
        base.Initialize();
        scheme.AddPresenter<UiViewMainMenuTopPanelPresenter>();
        View.EnableButtonEffects();
        Panel.Initialize(() => goToShopSubject.OnNext(Unit.Default));
        View.PauseButton.Clicked.Subscribe(_ => OnPauseButtonClick()).AddTo(Disposables);
        _signalBus.GetStream<SignalCurrencyStream>().Subscribe(AddCurrency).AddTo(Disposables);
        // A new player begins in a battle.
        View.Hide();
    }

    public override void Show()
    {
        base.Show();
        View.Transform.SetAsLastSibling();
    }

    void OnPauseButtonClick() => popupSettingsPresenter.Show();
    void AddCurrency(SignalCurrencyStream signal) => Panel.ShowMoneyStream(signal.CurrencyType, signal.CountCurrency);

    public void ActivateCurrencyContainer(ECurrencyType type) => Panel.Widgets[type].SceneObject.IsActive = true;
    public void DeActivateTicketsContainer(ECurrencyType type) => Panel.Widgets[type].SceneObject.IsActive = false;
    /// For pages that take none.
    public void HideTickets()
    {
        DeActivateTicketsContainer(ECurrencyType.FarmTickets);
        DeActivateTicketsContainer(ECurrencyType.EventTickets);
    }

    public bool IsTicketContainerActive(ECurrencyType type) => Panel.Widgets[type].SceneObject.IsActive;
    public void SetMaxCountTickets(ECurrencyType type, int max) => Panel.SetMaxCountTickets(type, max);
    /// Until the next ticket comes.
    public void SetTime(string text, ECurrencyType type) => Panel.Widgets[type].AddTimeText!.Text = text;
    public void SetCountText(string text, ECurrencyType type) => Panel.Widgets[type].AddCountText!.Text = "+" + text;
}
