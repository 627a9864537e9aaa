using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// The farm: levels to play again and again for tickets, on four difficulties.
public class FarmLevelsData : TableBasedDataAsset
{
    const int HeaderLines = 2, BlockColumns = 10;
    static readonly string[] difficulties = ["Easy", "Medium", "Hard", "Epic"];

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
        ParseSettings(settings);
        ParseParameters(parameters);
        return true;
    }

    void ParseSettings(string text)
    {
        var rows = CommonContentSettings.Parse(text);
        FreeDailyTickets = Read("Free tickets count");
        DailyVideoAdsCount = Read("Max rewarded video");
        BuyTicketsPrice = Read("Tickets pack HC cost");
        MaxTickets = Read("Max tickets");
        BuyTicketsCount = Read("Pack tickets count");
        for (int i = 0; i < ParametersByDifficulty.Count; i++)
        {
            bool isKnown = i < difficulties.Length;
            ParametersByDifficulty[i].CompletionsCount = isKnown ? Read($"{difficulties[i]} mode daily limit") : 0;
            ParametersByDifficulty[i].Price = isKnown ? Read($"{difficulties[i]} mode tickets cost") : 0;
        }

        int Read(string key) => rows[key].GetInt("Value");
    }

    /// A line for each position in the campaign, with a block of columns for each difficulty.
    void ParseParameters(string text)
    {
        int position = 0;
        foreach (string[] cells in CSVReadUtility.Lines(text, HeaderLines))
            if (cells[0].Length > 0)
            {
                for (int difficulty = 0; difficulty < difficulties.Length; difficulty++)
                {
                    var parameters = ReadBlock(cells.AsSpan(difficulty * BlockColumns + 1));
                    var known = ParametersByDifficulty[difficulty].ParametersByLocation;
                    if (position < known.Count)
                        known[position] = parameters;
                    else
                        known.Add(parameters);
                }
                position++;
            }
        if (position > 0)
            Tell($"<color=green>Data imported {position * difficulties.Length}</color>");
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
}
