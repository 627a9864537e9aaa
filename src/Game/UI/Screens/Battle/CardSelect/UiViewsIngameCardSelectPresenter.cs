using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// The choice of cards in battle. Stands in until it has its screen: the squad begins with three cards of its deck,
/// takes another in each later room, and casts no spells.
public sealed class UiViewsIngameCardSelectPresenter : UiPresenter, IUiPresenter
{
    const int FirstCards = 3;

    public Observable<UiPresenter> OnShow => Observable.Empty<UiPresenter>();
    public Observable<UiPresenter> OnHide => Observable.Empty<UiPresenter>();
    public UiView? GetUiView => null;
    public CardPopupType currentPopup { get; private set; }

    public bool IsShow() => false;
    public void Hide() { }
    public void Lock(bool value) { }
    public void HideWithAnimation(Action? complete = null) => complete?.Invoke();
    public void OpenNext(CardPopupType type) { }
    public void SetForcedFakeHero(uint id, string heroCardId) { }

    public void ShowWithAnimation(Action? complete = null)
    {
        Show();
        complete?.Invoke();
    }

    public void Show()
    {
        var hub = ServicesHub.Instance;
        var squad = hub.HeroesGroupService;
        currentPopup = squad.CardPopupType;
        if (currentPopup != CardPopupType.Heroes)
            return;
        List<uint> left = [.. squad.Deck.Except(squad.SelectedCards)];
        int count = squad.SelectedCards.Count == 0 ? FirstCards : 1;
        foreach (uint id in left.Count == 0 ? [] : left.RandomObjects(count))
            hub.EventsService.LevelEvents.CardPicked(id);
        squad.ArrangeHeroesOnRoomStart();
    }
}
