using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>A card in a list from which the player picks one. After a pick, none of the cards responds to presses any more.</summary>
public sealed class CardController : Component, IDisposable
{
    [Bound] public Label CardName = null!;
    [Bound] public Image Icon = null!;

    uint id;
    IDisposable? subscription;

    public void Initialize(ICard card, uint id)
    {
        this.id = id;
        CardName.Text = card.Id;
        if (card.Icon is not null)
            Icon.Sprite = card.Icon;
        subscription = ServicesHub.Instance.EventsService.LevelEvents.OnCardPicked.Subscribe(_ => Dispose());
        if (this.GetComponent<Button>() is { } button)
            button.Clicked.Add(Pick);
    }

    void Pick(Unit _) => ServicesHub.Instance.EventsService.LevelEvents.CardPicked(id);

    public void Dispose()
    {
        subscription?.Dispose();
        if (this.GetComponent<Button>() is { } button)
            button.Clicked.Clear();
    }

    protected override void WhenDestroyed() => subscription?.Dispose();
}
