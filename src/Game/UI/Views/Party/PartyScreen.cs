using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>A screen on which a squad can be put together card by card. The squad is neither saved nor used elsewhere.</summary>
public class PartyScreen : Component
{
    const int MaxHeroCount = 100;

    [Bound] SceneObject itemTemplate = null!;
    [Bound] Transform itemsRoot = null!;
    /// <summary>The distance from each row to the next. It is negative when the rows go downwards.</summary>
    [Bound] float itemsGap;
    [Bound] Button setFromDataButton = null!, clearButton = null!;
    [Bound] Label cardsCounter = null!, minCards = null!, maxCards = null!;
    /// <summary>Visible while the player's real deck has too few cards.</summary>
    [Bound] SceneObject minCardsHint = null!;
    [Bound] SceneObject countersContainer = null!;
    [Bound] Color incorrectColor, correctColor;
    readonly Dictionary<string, PartyHeroItem> heroItems = [];
    HeroesGroupData groupData = null!;
    Dictionary<string, SquadCard> squadsData = [];
    readonly Dictionary<string, int> cardsCurrentCounts = [];
    readonly List<IDisposable> presses = [];

    protected override void WhenCreated()
    {
        (groupData, squadsData) = (DataHub.Instance.HeroesGroup, DataHub.Instance.Squads.GetCardsInfoAsDictionary());
        minCards.Text = $"{groupData.MinHeroesCardsInDeck}";
        maxCards.Text = $"{groupData.MaxHeroesCardsInDeck}";
        foreach (var (id, card) in squadsData)
            AddRow(id, card);
        var list = (RectTransform)itemsRoot;
        list.OffsetMin = list.OffsetMin with { Y = list.OffsetMax.Y - heroItems.Count * MathF.Abs(itemsGap) };
        itemTemplate.IsActive = false;
        PartyHeroItem.OnChange += ChangeCardsCount;
        CheckHint();
    }

    void AddRow(string id, SquadCard card)
    {
        var row = Scenery.Instantiate(itemTemplate, itemsRoot);
        row.IsActive = true;
        var (first, place) = ((RectTransform)itemTemplate.Transform, (RectTransform)row.Transform);
        (place.AnchorMin, place.AnchorMax) = (first.AnchorMin, first.AnchorMax);
        place.AnchoredPosition = first.AnchoredPosition + new Vector2(0, itemsGap * heroItems.Count);
        var item = heroItems[id] = row.GetComponent<PartyHeroItem>()!;
        cardsCurrentCounts[id] = 0;
        item.SetId(id);
        item.SetRole(card.Name, card.UnitsCount);
        SetCardsCount(id, 0);
    }

    protected override void WhenDestroyed() => PartyHeroItem.OnChange -= ChangeCardsCount;

    protected override void WhenEnabled()
    {
        presses.Add(clearButton.Clicked.Subscribe(_ => OnClearClick()));
        presses.Add(setFromDataButton.Clicked.Subscribe(_ => OnSetFromDataClick()));
    }

    protected override void WhenDisabled()
    {
        presses.ForEach(static p => p.Dispose());
        presses.Clear();
    }

    public void SetCardsCount(string id, int count)
    {
        if (count is < 0 or > MaxHeroCount)
            return;
        cardsCurrentCounts[id] = count;
        heroItems[id].SetCount(count, squadsData[id].UnitsCount);
        int total = GetTotalCards();
        cardsCounter.Text = $"{total}/{groupData.MaxHeroesCardsInDeck}";
        UpdateColors(total);
    }

    public void ChangeCardsCount(string id, int increment)
    {
        int total = GetTotalCards() + increment;
        if (total >= 0 && total <= groupData.MaxHeroesCardsInDeck)
            SetCardsCount(id, cardsCurrentCounts[id] + increment);
        CheckHint();
    }

    public int GetTotalCards() => cardsCurrentCounts.Values.Sum();

    void UpdateColors(int count)
    {
        bool isRight = count >= groupData.MinHeroesCardsInDeck && count <= groupData.MaxHeroesCardsInDeck;
        foreach (var label in countersContainer.GetComponentsInChildren<Label>(includeInactive: true))
            label.Color = isRight ? correctColor : incorrectColor;
    }

    void CheckHint() => minCardsHint.IsActive = ServicesHub.Instance.HeroesGroupService.Deck.Count < groupData.MinHeroesCardsInDeck;

    void OnClearClick()
    {
        foreach (string id in heroItems.Keys)
            SetCardsCount(id, 0);
    }

    void OnSetFromDataClick()
    {
        foreach (string id in heroItems.Keys)
            SetCardsCount(id, groupData.DefaultPartyCards.GetValueOrDefault(id));
    }
}
