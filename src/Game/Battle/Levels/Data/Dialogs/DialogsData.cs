using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The dialogues that tell the story at the start of rooms.</summary>
public class DialogsData : DataAsset
{
    const int SheetGid = 11221407;

    public bool Enabled;
    List<JourneyDialogsInfo> storyDialogs = [];

    public Dictionary<string, JourneyDialogsInfo> GetDialogsCache() => storyDialogs.ToDictionary(d => d.journey);

    public void ReimportData() => _ = ReimportContent();

    public async Task<bool> ReimportContent()
    {
        var settings = CommonContentSettings.Instance;
        var response = await CSVDownloader.ReadDataAsync(settings.GoogleSheetID, settings.AccessToken, SheetGid);
        if (response.IsSucceed)
            ParseDataFromString(response.SheetText);
        return response.IsSucceed;
    }

    /// <summary>Reads the columns journey, room and speaker. The first two are only filled in where they change.</summary>
    public void ParseDataFromString(string text)
    {
        var journeys = new List<JourneyDialogsInfo>();
        RoomDialogsInfo? room = null;
        foreach (var (_, cells) in CSVReadUtility.Lines(text, 1))
        {
            if (cells[0].Length > 0)
                journeys.Add(new() { journey = cells[0] });
            if (cells[1].Length > 0 && journeys.Count > 0)
            {
                _ = int.TryParse(cells[1], CultureInfo.InvariantCulture, out int index);
                journeys[^1].roomDialogsInfo.Add(room = new() { room = index });
            }
            if (cells[2].Length > 0)
                room?.phrasesBy.Add(Enum.Parse<DialogCharacterType>(cells[2]));
        }
        if (journeys.Count == 0)
            return;
        storyDialogs = journeys;
        Log.Info("<color=green>Data imported</color>");
    }
}
