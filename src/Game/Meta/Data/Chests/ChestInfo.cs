using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// One kind of chest.
public class ChestInfo
{
    public const string PercentPlayerCard = "Percent Player Cards";
    public const string IconRewardPath = "Textures/UI/Rewards/";
    const string IconPath = "Art/icon/";

    /// For chapters without a row.
    public readonly ChapterChestRewardData ChapterRewardNotSetData = new();

    List<ChestsRewardItem> chestsRewardInfoItems = [];
    Dictionary<int, IChapterChestRewardData> chapterNumberToChestReward = [];
    Dictionary<int, IChapterChestRewardData> chapterNumberToAdChestReward = [];
    Dictionary<int, string> chapterNumberToLocalizationKey = [];
    string id = "";
    float percentMostUpgradeCards;
    /// Which of the chests of this rarity, counted as they are taken, hold cards of the player's best one.
    List<int> numberChestWithMostUpgradeCards = [];
    int openTimeSeconds;
    Sprite? iconChestOpenTop;
    Sprite? iconChestOpenMiddle;
    Sprite? iconChestOpenBottom;
    int openHardPrice;
    Sprite? icon;
    Sprite? chestIconWithBlackEyes;
    ChestRarity chestRarity;

    public List<ChestsRewardItem> ChestsRewardInfoItems => chestsRewardInfoItems;
    public string Id => id;
    public float PercentMostUpgradeCards => percentMostUpgradeCards;
    public List<int> NumberChestWithMostUpgradeCards => numberChestWithMostUpgradeCards;
    public int OpenTimeSeconds => openTimeSeconds;
    public Sprite? IconChestOpenTop => iconChestOpenTop;
    public Sprite? IconChestOpenMiddle => iconChestOpenMiddle;
    public Sprite? IconChestOpenBottom => iconChestOpenBottom;
    public int OpenHardPrice => openHardPrice;
    public Sprite? Icon => icon;
    public Sprite? ChestIconWithBlackEyes => chestIconWithBlackEyes;
    public ChestRarity ChestRarity => chestRarity;

    public override string ToString() => $"{nameof(ChestInfo)}, OpenTimeSeconds: {openTimeSeconds}, Id: {id}";

    /// The first row holds what is common; every row holds a reward.
    public void SetRemoteData(List<SheetRow> rows)
    {
        var first = rows[0];
        id = first.Key;
        openTimeSeconds = first.GetInt("Open time");
        openHardPrice = first.GetInt("Open price");
        chestRarity = Enum.Parse<ChestRarity>(first.GetString("Rarity"));
        icon = LoadIcon(IconPath, first, "Icon");
        chestIconWithBlackEyes = LoadIcon(IconPath, first, "Icon black eyes");
        iconChestOpenTop = LoadIcon(IconRewardPath, first, "Icon Top");
        iconChestOpenMiddle = LoadIcon(IconRewardPath, first, "Icon Middle");
        iconChestOpenBottom = LoadIcon(IconRewardPath, first, "Icon Bottom");
        if (first.Has(PercentPlayerCard))
        {
            percentMostUpgradeCards = SheetDataHelper.ParseFloat(first.GetString(PercentPlayerCard));
            numberChestWithMostUpgradeCards = [.. first.GetString("Chest Numbers").Split(';').Select(n => int.Parse(n, CultureInfo.InvariantCulture))];
        }
        foreach (var row in rows)
        {
            var item = new ChestsRewardItem
            {
                ChestsRewardType = Enum.Parse<ChestsRewardType>(row.GetString("Reward type")),
                Weight = row.GetInt("Reward weight"),
                CountMin = SheetDataHelper.StringAsInt(row.GetString("Reward count min"), 0),
                CountMax = SheetDataHelper.StringAsInt(row.GetString("Reward count max"), 0),
                FixedMarker = SheetDataHelper.IntStringAsBool(row.GetString("Fixed marker")),
            };
            item.SetSubtype(row.GetString("Reward subtype"));
            chestsRewardInfoItems.Add(item);
        }
    }

    static Sprite? LoadIcon(string folder, SheetRow row, string column) => row.Has(column) ? Assets.Load<Sprite>(folder + row.GetString(column)) : null;

    public void SetChaptersReward(Dictionary<string, List<SheetRow>> rowsByChestId) =>
        chapterNumberToChestReward = ReadChapters(rowsByChestId[id], static row =>
        {
            var reward = new ChapterChestRewardData();
            reward.SetRemoteData(row);
            return reward;
        });

    public void SetAdChaptersReward(Dictionary<string, List<SheetRow>> rowsByChestId) =>
        chapterNumberToAdChestReward = ReadChapters(rowsByChestId[id], static row =>
        {
            var reward = new ChapterAdChestRewardData();
            reward.SetRemoteData(row);
            return reward;
        });

    Dictionary<int, IChapterChestRewardData> ReadChapters(List<SheetRow> rows, Func<SheetRow, IChapterChestRewardData> read)
    {
        var rewards = new Dictionary<int, IChapterChestRewardData>();
        var titles = new Dictionary<int, string>();
        foreach (var row in rows)
        {
            int chapter = row.GetInt("Chapter");
            rewards[chapter] = read(row);
            titles[chapter] = row.GetString("Localization key");
        }
        chapterNumberToLocalizationKey = titles;
        return rewards;
    }

    public IChapterChestRewardData FindChestRewardByChapter(int chapter, bool isAdReward) =>
        (isAdReward ? chapterNumberToAdChestReward : chapterNumberToChestReward).GetValueOrDefault(chapter, ChapterRewardNotSetData);

    /// Chapters without a title of their own have the last one.
    public string GetLocalizationKeyBy(int chapter) => chapterNumberToLocalizationKey.GetValueOrDefault(chapter) ?? chapterNumberToLocalizationKey.Values.LastOrDefault("");

    public bool HasCurrencyMinMax(int chapter, out int min, out int max)
    {
        (min, max) = (int.MaxValue, 0);
        if (FindChestRewardByChapter(chapter, isAdReward: false) is ChapterChestRewardData reward)
        {
            if (reward.SoftCurrencyMin > 0)
                min = reward.SoftCurrencyMin;
            if (reward.SoftCurrencyMax > 0)
                max = reward.SoftCurrencyMax;
        }
        return max > 0;
    }

    public int MaxPossibleRewardCount => chestsRewardInfoItems.Count;

    public bool HasCardCount(out int count)
    {
        count = chestsRewardInfoItems.Count(i => i.ChestsRewardType is ChestsRewardType.Card or ChestsRewardType.Spell or ChestsRewardType.CardPackRarity);
        return count > 0;
    }

    public static CardRarity GetRarity(string id) => DataHub.Instance.Squads.GetCardById(id)?.Rarity ?? CardRarity.None;

    /// One that is no card; each draw stands for itself.
    public ChestsRewardItem? GenerateChestReward() => ChestDraw.One(chestsRewardInfoItems.FindAll(i => !i.FixedMarker && IsNoCard(i)));

    /// What is no card, of one opening.
    public List<ChestsRewardItem> GetRewardsWithOutCards()
    {
        int capacity = chestsRewardInfoItems.Count(IsNoCard);
        var always = chestsRewardInfoItems.FindAll(i => i.FixedMarker && i.ChestsRewardType != ChestsRewardType.Card);
        var rewards = always.Take(capacity).ToList();
        for (int i = always.Count; i < capacity; i++)
            if (GenerateChestReward() is { } reward)
                rewards.Add(reward);
        return rewards;
    }

    /// One hero card of a rarity, or null. Without a player every card may drop.
    public ChestsRewardItem? GenerateCardsChestReward(CardRarity rarity, ICardsDataService? cardsDataService, IPlayer? player) =>
        ChestDraw.OneCard(chestsRewardInfoItems, rarity, (item, asked) => IsCard(item, asked, cardsDataService, player));

    /// The cards of one opening.
    public List<ChestsRewardItem> GetCardsRewards(List<ChestInfoCardsRarityDrops> cardsRarityRequest, ICardsDataService? cardsDataService, IPlayer? player) =>
        ChestDraw.Cards(chestsRewardInfoItems, cardsRarityRequest, (item, asked) => IsCard(item, asked, cardsDataService, player));

    static bool IsCard(ChestsRewardItem item, CardRarity rarity, ICardsDataService? cardsDataService, IPlayer? player) =>
        item.ChestsRewardType == ChestsRewardType.Card && DataHub.Instance.Squads.GetCardById(item.SquadId) is { } card && card.Rarity == rarity
        && (cardsDataService is null || player is null || card.CheckDropConditions(cardsDataService, player));

    static bool IsNoCard(ChestsRewardItem item) =>
        item.ChestsRewardType is ChestsRewardType.Currency or ChestsRewardType.Spell or ChestsRewardType.RandomHeroCardByRarity;
}
