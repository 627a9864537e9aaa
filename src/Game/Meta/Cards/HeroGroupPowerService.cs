using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// <summary>Expresses the strength of the hero deck as one number, which can be compared with what a mission recommends.</summary>
public sealed class HeroGroupPowerService(ICardsDataService cardsDataService)
{
    /// <summary>The missing share of the recommended power, in per cent, above which a mission counts as dangerous.</summary>
    const int PercentToShowDangerMarker = 10;

    readonly HeroesData heroes = DataHub.Instance.Heroes;

    public int GetGroupPower()
    {
        var deck = cardsDataService.GetDeck(DeckType.Heroes);
        int sum = deck.Sum(slot => GetHeroPowerByCardVo(cardsDataService.GetCardVo(slot.CardId)));
        return heroes.UseAveragePower ? sum / Math.Max(deck.Count, 1) : sum;
    }

    public int GetHeroPowerByCardVo(CardVo? card) => card is null ? 0 : heroes.GetReachedLevel(card.CardId, card.Level)?.Power ?? 0;

    public MissionDangerType SelectMissionDangerType(int recommendedGroupPower)
    {
        int power = GetGroupPower();
        if (power > recommendedGroupPower)
            return MissionDangerType.Easy;
        if (recommendedGroupPower <= 0)
        {
            Log.Error("Recommend groupPower cant be less or equals 0");
            return MissionDangerType.None;
        }
        return (recommendedGroupPower - power) / (recommendedGroupPower * 0.01f) > PercentToShowDangerMarker ? MissionDangerType.Danger : MissionDangerType.Normal;
    }
}
