using System.Text;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Meta;
using Brakkel.UI;
using R3;

namespace Brakkel.Battle.Effects;

/// Each pick of a hero's card raises his squad buff by a level, until the battle's level ends. Cards are named by their ids in the collection.
public sealed class SquadBuffService(SquadBuffFactory squadBuffFactory, ILocalizationProvider localizationProvider, IEventsService eventsService, IUaService uaService) : IBattleListener, IDisposable
{
    const string SquadBuffLevelKey = "squadBuff_level";
    const string SquadBuffCurrentLevelKey = "squadBuff_level_current";

    readonly CompositeDisposable disposable = [];
    /// Picks in this level, by card, in the order of the first ones.
    readonly OrderedDictionary<uint, int> countSquadCardPick = [];
    Dictionary<string, SquadCard> squadsData = [];
    /// The player's. Empty until the collection is first told.
    Dictionary<uint, CardVo> cards = [];

    public void Listen()
    {
        squadsData = DataHub.Instance.Squads.GetCardsInfoAsDictionary();
        eventsService.CardEvents.CardUpdated.Subscribe(data => cards = data.Cards.ToDictionary(static c => c.Id)).AddTo(disposable);
        eventsService.LevelEvents.OnCardPicked.Subscribe(OnCardPicked).AddTo(disposable);
        eventsService.LevelEvents.OnLevelExit.Subscribe(_ => Reset()).AddTo(disposable);
        eventsService.LevelEvents.LevelFinished.Subscribe(_ => Reset()).AddTo(disposable);
        uaService.Cheats.OnSquadAdded.Subscribe(ApplySquadBuffFromUa).AddTo(disposable);
    }

    public void Dispose() => disposable.Dispose();

    void Reset()
    {
        countSquadCardPick.Clear();
        squadBuffFactory.ResetHandlers();
    }

    /// Heroes without a squad buff, and spells, have none to raise.
    void OnCardPicked(uint id)
    {
        if (!cards.TryGetValue(id, out var card) || !squadsData.ContainsKey(card.CardId) || !HasBuffs(id))
            return;
        var data = GetBuffData(id)!;
        int index = GetCountSquad(id);
        AddSquadCard(id);
        if (index >= data.CountSquadBuffs)
        {
            Log.Info("Has not Buff or reached limit");
            eventsService.SquadBuffEvents.SquadBuffLimitReached(new(data.BuffsInfo[^1], data));
            return;
        }
        var entry = data.BuffsInfo[index];
        squadBuffFactory.GetSquadBuffHandler(entry.GetType()).ApplyBuff(entry);
        eventsService.SquadBuffEvents.ApplySquadBuff(new(entry, data));
    }

    /// Cheats name the hero.
    void ApplySquadBuffFromUa(string cardId)
    {
        foreach (var card in cards.Values.Where(c => c.CardId == cardId).ToArray())
            OnCardPicked(card.Id);
    }

    /// For a hero who is lent to the player, until the collection changes.
    public void SetFakeHero(uint id, CardVo card) => cards[id] = card;

    public void AddSquadCard(uint id) => countSquadCardPick[id] = GetCountSquad(id) + 1;

    public int GetCountSquad(uint id) => countSquadCardPick.TryGetValue(id, out int count) ? count : 0;
    public List<uint> GetAllCardsPicked() => [.. countSquadCardPick.Keys];

    public List<SquadBuffDto> GetAppliedSquadBuffs() =>
        [.. countSquadCardPick.Select(p => new SquadBuffDto(GetBuffBySquadCount(p.Key, Math.Min(p.Value, GetMaxBuffLevel(p.Key))), GetBuffData(p.Key)!))];

    public int GetMaxBuffLevel(uint id) => GetBuffData(id)?.CountSquadBuffs ?? 0;
    public bool HasBuffs(uint id) => GetMaxBuffLevel(id) > 0;
    public bool IsHeroHasMaxSquadBuff(uint id) => GetCountSquad(id) >= GetMaxBuffLevel(id);

    /// What so many picks have brought; at least one.
    public SquadBuffBase GetBuffBySquadCount(uint id, int count) => GetBuffData(id)!.BuffsInfo[count - 1];

    public SquadBuffData? GetBuffData(uint id) => GetHeroByCardId(id).SquadBuffData;
    public SquadBuffData? GetBuffData(string squadCardId) => GetHeroByCardId(squadCardId).SquadBuffData;
    public HeroInfo GetHeroByCardId(uint id) => GetHeroByCardId(cards[id].CardId);
    public HeroInfo GetHeroByCardId(string squadCardId) => DataHub.Instance.Heroes.GetInfo(squadsData[squadCardId].Id)!;

    public string GetBuffDescription(string squadBuffId, SquadBuffBase entry) => localizationProvider.Get(squadBuffId, entry.GetAllParamsToLocalization);

    /// "15 › 25%": as it is, and as the next pick makes it.
    public string GetBuffDescription(string squadBuffId, SquadBuffBase now, SquadBuffBase next) => localizationProvider.Get(squadBuffId,
        [.. now.GetAllParamsToLocalization.Zip(next.GetAllParamsToLocalization, static (a, b) => Equals(a, b) ? a : $"{a} › {b}")]);

    /// With the numbers of all levels, one after the other.
    public string GetTotalCardBuffDescription(SquadBuffData data) =>
        localizationProvider.Get(data.Id + "_card", [.. data.BuffsInfo.SelectMany(static b => b.GetAllParamsToLocalization)]);

    /// What it does now, then all levels.
    public string GetFullDescription(SquadBuffData data, SquadBuffBase current) => GetBuffDescription(data.Id, current) + GetFormattedUpgradeString(data, current).TrimEnd();

    /// A line for each level; that of the current one stands out.
    public string GetFormattedUpgradeString(SquadBuffData data, SquadBuffBase current)
    {
        var text = new StringBuilder("\n\n");
        foreach (var entry in data.BuffsInfo)
            text.Append(localizationProvider.Get(entry.Level == current.Level ? SquadBuffCurrentLevelKey : SquadBuffLevelKey,
                entry.Level, localizationProvider.Get(entry.AmountKey, entry.GetAllParamsToLocalization))).Append('\n');
        return text.ToString();
    }
}
