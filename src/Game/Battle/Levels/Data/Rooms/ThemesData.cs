using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class ThemesData : DataAsset
{
    Dictionary<string, ThemeSettings> themesSettings = [];

    public ThemeSettings GetThemeSettings(string theme)
    {
        if (themesSettings.TryGetValue(theme, out var settings))
            return settings;
        Log.Info("No settings for theme " + theme);
        return themesSettings.First().Value;
    }
}
