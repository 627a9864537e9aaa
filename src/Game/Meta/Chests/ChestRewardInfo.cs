using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// <summary>The rewards of one chest in a file of their own, which is named after the chest.</summary>
public class ChestRewardInfo : DataAsset
{
    List<ChestsRewardItem> chestsRewardInfoItems = [];

    public string Id => Name;
    public List<ChestsRewardItem> ChestsRewardInfoItems => chestsRewardInfoItems;
    public int MaxPossibleRewardCount => chestsRewardInfoItems.Count;

    public ChestsRewardItem? GenerateChestReward() => ChestDraw.One(chestsRewardInfoItems.FindAll(i => !i.FixedMarker && IsNoCard(i)));
    public ChestsRewardItem? GenerateCardsChestReward(CardRarity rarity) => ChestDraw.OneCard(chestsRewardInfoItems, rarity, IsCard);
    public List<ChestsRewardItem> GetCardsRewards(List<ChestInfoCardsRarityDrops> cardsRarityRequest) => ChestDraw.Cards(chestsRewardInfoItems, cardsRarityRequest, IsCard);

    public static CardRarity GetRarity(string id) => ChestInfo.GetRarity(id);

    public List<ChestsRewardItem> GetRewardsWithOutCards()
    {
        int capacity = chestsRewardInfoItems.Count(i => i.ChestsRewardType != ChestsRewardType.Card);
        var always = chestsRewardInfoItems.FindAll(i => i.FixedMarker && IsNoCard(i));
        return [.. always, .. Enumerable.Range(0, capacity - always.Count).Select(_ => GenerateChestReward()).OfType<ChestsRewardItem>()];
    }

    public bool HasCurrencyMinMax(out int min, out int max)
    {
        (min, max) = (int.MaxValue, 0);
        foreach (var item in chestsRewardInfoItems.Where(i => i.ChestsRewardType == ChestsRewardType.Currency))
            (min, max) = (Math.Min(min, item.CountMin), Math.Max(max, item.CountMax));
        return max > 0;
    }

    public bool HasCardCount(out int count)
    {
        count = chestsRewardInfoItems.Count(i => i.ChestsRewardType is ChestsRewardType.Card or ChestsRewardType.Spell or ChestsRewardType.CardPackRarity);
        return count > 0;
    }

    static bool IsNoCard(ChestsRewardItem item) =>
        item.ChestsRewardType is ChestsRewardType.Currency or ChestsRewardType.Spell or ChestsRewardType.RandomHeroCardByRarity;

    static bool IsCard(ChestsRewardItem item, CardRarity rarity) => item.ChestsRewardType == ChestsRewardType.Card && GetRarity(item.SquadId) == rarity;

    public void SetRemoteData(List<SheetRow> rows)
    {
        chestsRewardInfoItems.Clear();
        foreach (var row in rows)
        {
            var item = new ChestsRewardItem
            {
                ChestsRewardType = Enum.Parse<ChestsRewardType>(row.GetString("Reward Type")),
                Weight = row.GetInt("Reward Weight"),
                CountMin = row.GetInt("Count Min"),
                CountMax = row.GetInt("Count Max"),
                FixedMarker = row.GetInt("Is Fixed") == 1,
            };
            item.SetSubtype(row, "Reward ID");
            chestsRewardInfoItems.Add(item);
        }
    }
}
