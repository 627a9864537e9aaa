using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>A battle button that can only be used with enough cards in the deck, and tells the player when there are too few.</summary>
public class LocationsScreen : Component
{
    [Bound] Button battleButton = null!;
    [Bound] CardsCountNotification cardsCountNotification = null!;

    protected override void WhenCreated()
    {
        ServicesHub.Instance.EventsService.PlayerEvents.OnDeckChanged.Subscribe(_ => Check()).AddTo(this);
        Check();
    }

    void Check() => battleButton.IsInteractable = ServicesHub.Instance.HeroesGroupService.Deck.Count >= DataHub.Instance.HeroesGroup.MinHeroesCardsInDeck;

    public void BattleButtonClick()
    {
        if (!battleButton.IsInteractable)
            cardsCountNotification.Show();
    }
}
