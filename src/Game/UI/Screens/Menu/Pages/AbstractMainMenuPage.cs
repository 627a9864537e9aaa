using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Modes;
using Brakkel.Platform;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;

namespace Brakkel.UI;

/// What all pages of the menu have in common.
public abstract class AbstractMainMenuPage : IMainMenuPage
{
    const string PageSelect = "page_select_interstitial";

    readonly Subject<Unit> onShow = new();
    bool isOpen;

    public bool IsSelected { get; set; }
    public abstract MainMenuPageType PageType { get; }
    public abstract UiView ViewBase { get; }

    /// When the page is there and no advert lies over it.
    public virtual Observable<Unit> OnShow => onShow.AsObservable();

    public virtual void Init(UiView view) => BackButtonHandler.AttachTo(view, OnBackButtonPressed);

    public virtual void Select()
    {
        isOpen = true;
        AfterAdvert(PageSelect, () =>
        {
            if (!isOpen)
                return;
            IsSelected = true;
            onShow.OnNext(Unit.Default);
        });
    }

    /// Also when the whole menu goes.
    public virtual void UnSelect() => isOpen = IsSelected = false;

    public abstract void OnBackButtonPressed();

    /// The lessons lead through the menu: as long as they run, the way back leads out of the game.
    protected static void GoToMap(SignalBus signalBus, TutorialStatusService tutorialStatusService)
    {
        if (tutorialStatusService.IsMetaTutorialActive)
            signalBus.Fire<SignalRequestAppQuit>();
        else
            signalBus.Fire(new SignalShowPage(MainMenuPageType.Location));
    }

    /// Goes on at once where there is no advert to show.
    internal static void AfterAdvert(string placement, Action goOn) =>
        Services.GetRequiredService<IAdvertisingManager>().TryShowAdByModule(AdModule.Interstitial, placement, _ => goOn());
}
