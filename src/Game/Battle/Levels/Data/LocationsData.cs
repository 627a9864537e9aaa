using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// A chapter, or the levels of an event: locations in the order of play, and the look of their rooms.
public class LocationsData : DataAsset
{
    public const string LevelTemplatePath = "Prefabs/Levels/Level";

    List<Location> locationsSequence = [];
    string theme = "";

    public List<Location> Locations => locationsSequence;
    public string Theme => theme;

    /// Rows find their locations by "Journey ID"; the order stays.
    public void SetRemoteData(List<SheetRow> rows, string theme)
    {
        this.theme = theme;
        foreach (var row in rows)
            locationsSequence.Find(l => l.Name == row.GetString("Journey ID"))?.SetRemoteData(row);
    }

    public static string[] AllThemeIds => DataHub.Instance.BlocksInfo.ThemesIds;
}
