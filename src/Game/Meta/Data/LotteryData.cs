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

    /// <summary>Returns the next pattern. After the last one, it starts again with the first.</summary>
    public LotteryPattern GetNextLotteryPattern(int index) => lotteryPatterns[index + 1 < lotteryPatterns.Count ? index + 1 : 0];
    public int GetLotteryPatternIndex(LotteryPattern pattern) => lotteryPatterns.IndexOf(pattern);

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseData(text);

    public bool ParseData(string text)
    {
        var rows = new SortedDictionary<int, SheetRow>();
        return CommonContentSettings.Parse(text).Values.ReadEach(row => rows.Add(row.GetInt("Key"), row)) & rows.Values.ReadEach(row =>
        {
            string id = row.GetString("Placement ID");
            var (main, all, taps) = (ParseMainReward(row), ParseAllRewards(row), ParseLotteryTapRewards(row));
            var (isOnce, adType) = (row.GetInt("Use once") == 1, (PlayerLotteryAdType)row.GetInt("Player Watched Ad"));
            GetOrCreatePattern(id).SetRemoteData(id, main, all, taps, isOnce, adType);
        });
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
        row.GetReward(string.Format(ItemTypeKeySheet, slot), string.Format(ItemCountKeySheet, slot))
        ?? throw new InvalidDataException($"The pattern '{row.Key}' has no reward {slot}.");

    public static List<LotteryTapRewardData> ParseLotteryTapRewards(SheetRow row) =>
        row.Read("Sequence", "list like 1;2;3/3;1;2", static cell => CSVParseUtility.ParseToArray(cell).Select(static part =>
        {
            int[] taps = [.. part.Split(';').Select(n => int.Parse(n, CultureInfo.InvariantCulture))];
            if (taps.Length < CountRewards)
                throw new FormatException();
            var preset = new LotteryTapRewardData();
            preset.SetSequence(taps[0], taps[1], taps[2]);
            return preset;
        }).ToList());
}
