using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

public class LotteryData : TableBasedDataAsset
{
    public const int CountRewards = 3;
    public const string ItemTypeKeySheet = "Item{0}";
    public const string ItemCountKeySheet = "Items Count{0}";

    string sheetName = "";
    List<LotteryPattern> lotteryPatterns = [];

    public int PatternsCount => lotteryPatterns.Count;

    public LotteryPattern? GetLotteryPatternById(string id)
    {
        if (lotteryPatterns.Find(p => p.PatternId == id) is { } found)
            return found;
        Log.Error("Has not Lotter Pattern " + id);
        return null;
    }

    /// After the last comes the first.
    public LotteryPattern GetNextLotteryPattern(int index) => lotteryPatterns[index + 1 < lotteryPatterns.Count ? index + 1 : 0];
    public int GetLotteryPatternIndex(LotteryPattern pattern) => lotteryPatterns.IndexOf(pattern);

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseData(text);

    public bool ParseData(string text)
    {
        try
        {
            foreach (var row in CommonContentSettings.Parse(text).Values.OrderBy(r => int.Parse(r.Key, CultureInfo.InvariantCulture)))
            {
                string id = row.GetString("Placement ID");
                GetOrCreatePattern(id).SetRemoteData(id, ParseMainReward(row), ParseAllRewards(row), ParseLotteryTapRewards(row),
                    row.GetInt("Use once") == 1, (PlayerLotteryAdType)row.GetInt("Player Watched Ad"));
            }
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    public LotteryPattern GetOrCreatePattern(string id)
    {
        if (lotteryPatterns.Find(p => p.PatternId == id) is { } found)
            return found;
        var made = new LotteryPattern();
        lotteryPatterns.Add(made);
        return made;
    }

    public static List<RewardData> ParseAllRewards(SheetRow row) => [.. Enumerable.Range(1, CountRewards).Select(i => ParseReward(row, i))];
    public static RewardData ParseMainReward(SheetRow row) => ParseReward(row, 1);

    static RewardData ParseReward(SheetRow row, int slot) =>
        RewardData.Create(row.GetString(string.Format(ItemTypeKeySheet, slot)), row.GetInt(string.Format(ItemCountKeySheet, slot)))
        ?? throw new InvalidDataException($"The pattern '{row.Key}' has no reward {slot}.");

    public static List<LotteryTapRewardData> ParseLotteryTapRewards(SheetRow row) => [.. CSVParseUtility.ParseToArray(row.GetString("Sequence")).Select(part =>
    {
        int[] taps = [.. part.Split(';').Select(n => int.Parse(n, CultureInfo.InvariantCulture))];
        var preset = new LotteryTapRewardData();
        preset.SetSequence(taps[0], taps[1], taps[2]);
        return preset;
    })];
}
