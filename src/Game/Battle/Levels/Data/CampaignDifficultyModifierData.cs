using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>Defines how much stronger the campaign's enemies become when the squad is weaker than recommended for the level.</summary>
public class CampaignDifficultyModifierData : TableBasedDataAsset
{
    public const string ValueColumnName = "Value";
    public const string MaxDifficultyPercentSheetKey = "Max difficulity percent";
    /// <summary>The first letter of "сoefficient" is a Cyrillic one, as in the table.</summary>
    public const string DifficultyCoefficientSheetKey = "Increase difficulity сoefficient";

    [TableValue(MaxDifficultyPercentSheetKey), AtLeast(0)] int maxDifficultyPercent;
    [TableValue(DifficultyCoefficientSheetKey), AtLeast(0)] float difficultyCoefficient;
    string sheetName = "";

    public int MaxDifficultyPercent => maxDifficultyPercent;
    public float DifficultyCoefficient => difficultyCoefficient;

    public override Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) => ReimportContent(sheetNameToGid, timeOffset);

    public async Task<bool> ReimportContent(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseDataFromString(text);

    public bool ParseDataFromString(string text)
    {
        new SheetColumn(CommonContentSettings.Parse(text), ValueColumnName).Fill(this);
        return true;
    }
}
