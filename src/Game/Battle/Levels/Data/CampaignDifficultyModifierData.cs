using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// How much stronger the enemies of the campaign are for a squad that is weaker than its level asks for.
public class CampaignDifficultyModifierData : TableBasedDataAsset
{
    public const string ValueColumnName = "Value";
    public const string MaxDifficultyPercentSheetKey = "Max difficulity percent";
    /// Its first "c" is a Cyrillic letter, in the table too.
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
