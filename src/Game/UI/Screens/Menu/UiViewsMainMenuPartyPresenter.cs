using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>Lets a squad be put together, even from several cards of the same hero. The squad is neither saved nor used elsewhere.</summary>
public sealed class UiViewsMainMenuPartyPresenter(IHeroesGroupService heroesGroup) : UiPresenter<UiViewsMainMenuParty>
{
    const int MaxHeroCount = 100;

    readonly HeroesGroupData groupData = DataHub.Instance.HeroesGroup;
    readonly Dictionary<string, SquadCard> squadsData = DataHub.Instance.Squads.GetCardsInfoAsDictionary();
    readonly Dictionary<string, int> cardsCurrentCounts = [];

    public override void Initialize()
    {
        base.Initialize();
        View.EnableButtonEffects();
        View.clearButton.Clicked.Subscribe(_ => SetCounts(static _ => 0)).AddTo(Disposables);
        View.setFromDataButton.Clicked.Subscribe(_ => SetCounts(id => groupData.DefaultPartyCards.GetValueOrDefault(id))).AddTo(Disposables);
        Init();
        View.Hide();
    }

    void Init()
    {
        cardsCurrentCounts.Clear();
        (View.minCards.Text, View.maxCards.Text) = ($"{groupData.MinHeroesCardsInDeck}", $"{groupData.MaxHeroesCardsInDeck}");
        foreach (var (id, card) in squadsData)
            AddItem(id, card);
        SetCounts(static _ => 0);
        CheckHint();
    }

    void AddItem(string id, SquadCard card)
    {
        var item = View.CollectionPartyHeroItem.AddItem();
        item.EnableButtonEffects();
        (item.roleId, item.roleName) = (id, card.Name);
        item.icon.Paint(card.SmallIcon);
        item.increaseButton.Clicked.Subscribe(_ => ChangeCardsCount(id, 1)).AddTo(item);
        item.decreaseButton.Clicked.Subscribe(_ => ChangeCardsCount(id, -1)).AddTo(item);
    }

    /// <summary>Shows a hint while the player's real deck has too few cards.</summary>
    void CheckHint() => View.minCardsHint.IsActive = heroesGroup.Deck.Count < groupData.MinHeroesCardsInDeck;

    void ChangeCardsCount(string id, int change)
    {
        int total = cardsCurrentCounts.Values.Sum() + change;
        if (total >= 0 && total <= groupData.MaxHeroesCardsInDeck)
            SetCardsCount(id, cardsCurrentCounts.GetValueOrDefault(id) + change);
        CheckHint();
    }

    void SetCounts(Func<string, int> countOf)
    {
        foreach (string id in squadsData.Keys)
            SetCardsCount(id, countOf(id));
    }

    void SetCardsCount(string id, int count)
    {
        if (count is < 0 or > MaxHeroCount)
            return;
        cardsCurrentCounts[id] = count;
        var item = View.CollectionPartyHeroItem.GetItems().Find(i => i.roleId == id)!;
        (item.counter.Text, item.role.Text) = ($"{count}", $"{item.roleName} (x{squadsData[id].UnitsCount})");
        int total = cardsCurrentCounts.Values.Sum();
        View.cardsCounter.Text = $"{total}";
        var color = total >= groupData.MinHeroesCardsInDeck && total <= groupData.MaxHeroesCardsInDeck ? View.correctColor : View.incorrectColor;
        foreach (var label in View.countersContainer.GetComponentsInChildren<Label>(includeInactive: true))
            label.Color = color;
    }
}
