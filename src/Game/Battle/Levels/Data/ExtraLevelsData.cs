using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>The levels and themes from which endless battles are chosen at random.</summary>
public class ExtraLevelsData : DataAsset
{
    List<Location> availableLocations = [];
    List<string> themes = [];

    public List<Location> Locations => availableLocations;
    public List<string> Themes => themes;

    public void SetRemoteData(List<SheetRow> rows, List<string> themes)
    {
        this.themes = themes;
        foreach (var row in rows)
            availableLocations.Find(l => l.Name == row.GetString("Journey ID"))?.SetRemoteData(row);
    }

    public static string[] AllThemeIds => DataHub.Instance.BlocksInfo.ThemesIds;
}
