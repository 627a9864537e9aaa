using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// All chests.
public class ChestsData : TableBasedDataAsset
{
    int chestSlotsCount = 4;
    int minSecondsToAllowSkipForHard = 10;
    Dictionary<ChestRarity, string> chestRatityToOpenSoundKey = [];
    Dictionary<ChestRarity, string> chestRatityToOpenSoundKeyFinal = [];
    string defaultChestOpenSoundKey = "Chest_Open";
    Dictionary<string, ChestInfo> chestIdToChestInfo = [];
    Dictionary<CardRarity, int> cardRarityToSoftCurrencyPerShard = [];
    string infoSheetName = "";
    string rewardsSheetName = "";
    string adChestRewardsSheetName = "";
    int percentMostUpgradeCards = 25;
    int minCountSecondsToShowSkipTimeButton = 15;
    Dictionary<ChestRarity, ChestPlaceType> chestRarityPlaceInShop = [];

    public int ChestSlotsCount => chestSlotsCount;
    public int MinSecondsToAllowSkipForHard => minSecondsToAllowSkipForHard;
    public int PercentMostUpgradeCards => percentMostUpgradeCards;
    public int MinCountSecondsToShowSkipTimeButton => minCountSecondsToShowSkipTimeButton;

    public string[] Ids => [.. chestIdToChestInfo.Keys];

    public ChestInfo? GetChestInfoById(string id) => chestIdToChestInfo.GetValueOrDefault(id);
    public bool IsChestExists(string id) => chestIdToChestInfo.ContainsKey(id);
    public ChestPlaceType GetChestPlaceTypeByRarity(ChestRarity rarity) => chestRarityPlaceInShop[rarity];
    public string GetChestOpenSoundKey(ChestRarity rarity) => chestRatityToOpenSoundKey.GetValueOrDefault(rarity, defaultChestOpenSoundKey);
    public string GetChestOpenFinalSoundKey(ChestRarity rarity) => chestRatityToOpenSoundKeyFinal.GetValueOrDefault(rarity, defaultChestOpenSoundKey);

    /// Coins in place of each copy of a card that cannot be given.
    public int GetCardShardsSoftCurrencyEquivalent(CardRarity rarity)
    {
        if (cardRarityToSoftCurrencyPerShard.TryGetValue(rarity, out int coins))
            return coins;
        Log.Error($"No coin equivalent for rarity {rarity} is set.");
        return 0;
    }

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        string? infos = await ReadTable(infoSheetName, sheetNameToGid, timeOffset);
        if (infos is not null && !ParseChestsInfos(infos))
            return false;
        string? rewards = await ReadTable(rewardsSheetName, sheetNameToGid, timeOffset);
        if (rewards is not null && !ParseChestsRewards(rewards))
            return false;
        string? adRewards = await ReadTable(adChestRewardsSheetName, sheetNameToGid, timeOffset);
        if (adRewards is not null && !ParseAdChestsRewards(adRewards))
            return false;
        return infos is not null && rewards is not null && adRewards is not null;
    }

    public bool ParseChestsInfos(string text) => Try(() =>
    {
        var chests = new Dictionary<string, ChestInfo>();
        foreach (var (key, rows) in CommonContentSettings.ParseSingeKeyManyRowsData(text))
            (chests[key] = new()).SetRemoteData(rows);
        chestIdToChestInfo = chests;
    });

    public bool ParseChestsRewards(string text) => Try(() =>
    {
        var rows = CommonContentSettings.ParseSingeKeyManyRowsData(text);
        foreach (string key in rows.Keys)
            FindParsed(key, "rewards").SetChaptersReward(rows);
    });

    public bool ParseAdChestsRewards(string text) => Try(() =>
    {
        var rows = CommonContentSettings.ParseSingeKeyManyRowsData(text);
        foreach (string key in rows.Keys)
            FindParsed(key, "ad rewards").SetAdChaptersReward(rows);
    });

    ChestInfo FindParsed(string key, string what) => GetChestInfoById(key)
        ?? throw new KeyNotFoundException($"Not found chest info {key} while parsing {what}! Check the {infoSheetName}, make sure it has been parsed before!");

    static bool Try(Action parse)
    {
        try
        {
            parse();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            Log.Error(error.StackTrace ?? "");
            return false;
        }
    }
}
