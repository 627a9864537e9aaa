using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// How much stronger the enemies of the campaign are for a squad that is weaker than its level asks for.
public class CampaignDifficultyModifierData : TableBasedDataAsset
{
    public const string ValueColumnName = "Value";
    public const string MaxDifficultyPercentSheetKey = "Max difficulity percent";
    /// Its first "c" is a Cyrillic letter, in the table too.
    public const string DifficultyCoefficientSheetKey = "Increase difficulity сoefficient";

    int maxDifficultyPercent;
    float difficultyCoefficient;
    string sheetName = "";

    public int MaxDifficultyPercent => maxDifficultyPercent;
    public float DifficultyCoefficient => difficultyCoefficient;

    public override Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) => ReimportContent(sheetNameToGid, timeOffset);

    public async Task<bool> ReimportContent(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset) =>
        await ReadTable(sheetName, sheetNameToGid, timeOffset) is { } text && ParseDataFromString(text);

    public bool ParseDataFromString(string text)
    {
        try
        {
            var rows = CommonContentSettings.Parse(text);
            maxDifficultyPercent = rows[MaxDifficultyPercentSheetKey].GetInt(ValueColumnName);
            difficultyCoefficient = SheetDataHelper.ParseFloat(rows[DifficultyCoefficientSheetKey].GetString(ValueColumnName));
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
