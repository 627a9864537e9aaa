using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Fills the tile of a card: its appearance, its progress and its buttons.</summary>
public sealed class CardInitCollectionPresenter(HeroGroupPowerService heroGroupPowerService, ICardsDataService cardsDataService, ILocalizationProvider localizationProvider)
{
    /// <summary>The id of placeholders for cards that the game doesn't have yet.</summary>
    public const uint FakeCardId = 4294967294;

    static HeroesData Heroes => DataHub.Instance.Heroes;

    /// <summary>Fills the tile of a card that the player owns or can still find.</summary>
    public void SetupCard(UiViewCardItem tile, CardVo card, bool hideRemoveButton)
    {
        bool isHero = cardsDataService.IsHeroCard(card.CardId);
        SetupBaseCard(tile, card, cardsDataService.GetCardInfo(card.CardId), isHero, hideRemoveButton);
        if (tile.UiViewHeroPowerBadge.Exists())
        {
            if (isHero)
                tile.UiViewHeroPowerBadge.GroupPower = $"{heroGroupPowerService.GetHeroPowerByCardVo(card)}";
            else
                tile.UiViewHeroPowerBadge.Hide();
        }
        tile.factionIcon.Switch(isHero);
        tile.upgradeButton.Switch(isHero && !Heroes.IsFinalUpgrade(card.CardId, card.Level) && cardsDataService.CanIncreaseCardLevel(card.Id));
    }

    public void SetupBaseCard(UiViewCardItem tile, CardVo card, ICard info, bool isSquad, bool hideRemoveButton)
    {
        (tile.cardId, tile.cardStringId, tile.name, tile.CardRarity) = (card.Id, info.Id, card.CardId, info.Rarity);
        tile.icon.Sprite = info.Icon;
        if (tile.level.Exists())
            (tile.level.Text, tile.level.Color) = (isSquad ? localizationProvider.CardLevel(card.Level) : localizationProvider.CardTitle(info.Id), DataHub.Instance.CardRarityColorData.GetCardTextColor(info.Rarity));
        tile.InitColorGrayscale();
        tile.SetFrame(info.Rarity);

        bool isFake = card.Id == FakeCardId, isActive = !isFake && !card.IsLocked;
        if (isActive)
        {
            if (isSquad)
                ShowProgress(tile, card);
            tile.DisableColorEffect();
        }
        else
        {
            SetUnlockText(tile, info, isFake);
            tile.EnableColorEffect();
            tile.DisableRarityBackgrounds();
        }
        tile.SetButtonsPanelVisibility(false);
        tile.SetIsCardCanBeUpgraded(isSquad && isActive && cardsDataService.CanIncreaseCardLevel(card.Id));

        bool isInDeck = isActive && (IsIn(DeckType.Heroes) || IsIn(DeckType.Spells));
        tile.SetAddButtonActivity(isActive && !isInDeck);
        tile.SetRemoveButtonActivity(isInDeck && !hideRemoveButton);
        if (!isSquad)
            tile.DisableRarityBackgrounds();
        tile.newBadgeRoot.Switch(isActive && !card.hasBeenSeen);
        tile.lockedText.Switch(!isActive);
        tile.level.Switch(isActive);
        tile.progressBar.Switch(isSquad && isActive);
        tile.SetLevelProgressRootActive(isSquad && isActive);
        if (tile.factionIcon.Exists() && info is SquadCard squad && DataHub.Instance.FactionsData.GetFactionInfo(squad.CounterFaction) is { } faction)
            tile.factionIcon.Sprite = faction.Icon;

        bool IsIn(DeckType deck) => cardsDataService.GetDeck(deck).Exists(s => s.CardId == card.Id);
    }

    void ShowProgress(UiViewCardItem tile, CardVo card)
    {
        int shards = cardsDataService.GetShardsCount(card.CardId);
        var next = Heroes.IsFinalUpgrade(card.CardId, card.Level) ? null : Heroes.GetUpgradeInfoForLevel(card.CardId, card.Level + 1);
        tile.SetShardsProgress(shards, next?.Shards ?? 0);
        tile.TextUpgradeCost.Write(next is null ? "-" : $"{next.Money}");
    }

    void SetUnlockText(UiViewCardItem tile, ICard info, bool isFake)
    {
        if (!tile.lockedText.Exists())
            return;
        int place = isFake ? 0 : info switch
        {
            SquadCard squad => squad.LocationUnlock,
            SpellBase spell => spell.UiChapterUnlock,
            _ => 0,
        };
        tile.lockedText.Text = place > 0 ? localizationProvider.Get("card_available_chapter", place) : localizationProvider.Get("locked_card_not_found_yet");
    }

    /// <summary>Creates placeholders for cards that the game doesn't have yet. Their number for each rarity is in the data.</summary>
    public static List<BaseCard> CreateFakeBaseCards(Sprite? icon) =>
        [.. DataHub.Instance.HeroesGroup.FakeCards.SelectMany(f => Enumerable.Range(0, Math.Max(0, f.Value)).Select(_ => new BaseCard { Icon = icon, Rarity = f.Key }))];
}
