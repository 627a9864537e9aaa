using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Battle.Levels;

/// The farm: levels to play again and again for tickets, on four difficulties.
public class FarmLevelsData : TableBasedDataAsset
{
    const int HeaderLines = 2, BlockColumns = 10, Difficulties = 4, RewardsGid = 1473727409;

    public int ModeUnlockJourney;
    public int MaxTickets;
    public int FreeDailyTickets;
    public int DailyVideoAdsCount;
    public int BuyTicketsCount;
    public int BuyTicketsPrice;
    public float LockTooltipDuration = 1;
    public List<DifficultyJourneys> ParametersByDifficulty = [];
    Dictionary<string, List<RewardData>> allRewards = [];
    bool autoBattleEnabled;
    bool dailyAttemptsEnabled;
    string sheetName = "";
    string settingsSheetName = "";

    public bool AutoBattleEnabled => autoBattleEnabled;
    public bool DailyAttemptsEnabled => dailyAttemptsEnabled;

    public Location? GetFarmJourney(int chapter, int difficulty, int index)
    {
        if (index < GetFarmPoolCount(chapter, difficulty))
            return ParametersByDifficulty[difficulty].JourneysInChapters[chapter].Journeys[index];
        Log.Info($"No farm location {difficulty} : {index}");
        return null;
    }

    public DifficultyParameters? GetDifficultyParameters(int difficulty, int playerLocation) =>
        ParametersByDifficulty.ElementAtOrDefault(difficulty)?.ParametersByLocation.ElementAtOrDefault(playerLocation);

    public int GetFarmPoolCount(int chapter, int difficulty) =>
        ParametersByDifficulty.ElementAtOrDefault(difficulty)?.JourneysInChapters.ElementAtOrDefault(chapter)?.Journeys.Count ?? 0;

    public int GetDifficultiesCount() => ParametersByDifficulty.Count;

    /// A battle that plays itself costs twice as much.
    public int GetFarmLevelPrice(int difficulty, bool auto) =>
        ParametersByDifficulty.ElementAtOrDefault(difficulty) is { } found ? found.Price * (auto ? 2 : 1) : 999;

    public int GetFarmLevelCompletionsCount(int difficulty) => ParametersByDifficulty.ElementAtOrDefault(difficulty)?.CompletionsCount ?? 0;

    public override async Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset)
    {
        string? parameters = await ReadTable(sheetName, sheetNameToGid, 0);
        string? settings = await ReadTable(settingsSheetName, sheetNameToGid, 0);
        if (string.IsNullOrEmpty(parameters) || settings is null)
            return false;
        // A table that cannot be read to its end changes nothing.
        var (modes, positions) = (new FarmModeSettings(settings), ReadPositions(parameters));
        Take(modes);
        Take(positions);
        return true;
    }

    void Take(FarmModeSettings settings)
    {
        FreeDailyTickets = settings.FreeTicketsCount;
        DailyVideoAdsCount = settings.MaxRewardedVideo;
        BuyTicketsPrice = settings.TicketsPackHCCost;
        MaxTickets = settings.MaxTickets;
        BuyTicketsCount = settings.BuyTicketsCount;
        Take(0, settings.EasyModeDailyLimit, settings.EasyModeTicketsCost);
        Take(1, settings.MediumModeDailyLimit, settings.MediumModeTicketsCost);
        Take(2, settings.HardModeDailyLimit, settings.HardModeTicketsCost);
        Take(3, settings.EpicModeDailyLimit, settings.EpicModeTicketsCost);

        void Take(int difficulty, int dailyLimit, int price) =>
            (ParametersByDifficulty[difficulty].CompletionsCount, ParametersByDifficulty[difficulty].Price) = (dailyLimit, price);
    }

    /// A line for each position in the campaign, with a block of columns for each difficulty.
    static List<DifficultyParameters[]> ReadPositions(string text) =>
    [
        .. CSVReadUtility.Lines(text, HeaderLines).Where(static cells => cells[0].Length > 0).Select(static cells =>
            Enumerable.Range(0, Difficulties).Select(difficulty => ReadBlock(cells.AsSpan(difficulty * BlockColumns + 1))).ToArray()),
    ];

    /// Positions beyond those of the table stay as they are.
    void Take(List<DifficultyParameters[]> positions)
    {
        for (int difficulty = 0; difficulty < Difficulties; difficulty++)
        {
            var known = ParametersByDifficulty[difficulty].ParametersByLocation;
            known.RemoveRange(0, Math.Min(positions.Count, known.Count));
            known.InsertRange(0, positions.Select(p => p[difficulty]));
        }
        if (positions.Count > 0)
            Tell($"<color=green>Data imported {positions.Count * Difficulties}</color>");
    }

    static DifficultyParameters ReadBlock(ReadOnlySpan<string> cells)
    {
        _ = float.TryParse(cells[0], NumberStyles.Float, CultureInfo.InvariantCulture, out float health);
        _ = float.TryParse(cells[1], NumberStyles.Float, CultureInfo.InvariantCulture, out float attack);
        _ = int.TryParse(cells[2], CultureInfo.InvariantCulture, out int power);
        var parameters = new DifficultyParameters { EnemyHealthMultiplier = health, EnemyAttackMultiplier = attack, RecommendedPower = power };
        for (int i = 3; i < 7; i += 2)
            if (cells[i].Length > 0 && RewardData.Create(cells[i], SheetDataHelper.StringAsInt(cells[i + 1], 0)) is { } reward)
                parameters.Rewards.Add(reward);
        return parameters;
    }

    /// Reads named lists of rewards, in pairs of columns, from a sheet that only the online document has.
    public async Task UpdateRewards()
    {
        if (await ReadOnline(RewardsGid, 0) is not { Length: > 0 } text)
            return;
        var rewards = new Dictionary<string, List<RewardData>>();
        List<RewardData>? current = null;
        foreach (string[] cells in CSVReadUtility.Lines(text, HeaderLines))
        {
            if (cells[0].Length > 0)
                rewards.Add(cells[0], current = []);
            Add(RewardType.Currency, 1);
            Add(RewardType.Hero, 3);
            Add(RewardType.Spell, 5);
            Add(RewardType.Chest, 7);

            void Add(RewardType type, int column)
            {
                string subtype = cells[column];
                if (subtype.Length == 0)
                    return;
                if (type == RewardType.Currency)
                    subtype = Enum.Parse<ECurrencyType>(subtype).ToString();
                _ = int.TryParse(cells[column + 1], CultureInfo.InvariantCulture, out int count);
                current?.Add(new() { Type = type, Subtype = subtype, Count = count });
            }
        }
        if (rewards.Count == 0)
            return;
        allRewards = rewards;
        Log.Info($"<color=green>Rewards imported {rewards.Count}</color>");
    }

    /// For who writes the tables: all ids that rewards may name.
    public void LogAvailableOptions()
    {
        Log.Info(string.Join('\n', QuestReward.SpellsIds));
        Log.Info(string.Join('\n', QuestReward.SquadsIds));
        Log.Info(string.Join('\n', DataHub.Instance.Chests.Ids));
    }
}
