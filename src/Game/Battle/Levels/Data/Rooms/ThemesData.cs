using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

public class ThemesData : DataAsset
{
    Dictionary<string, ThemeSettings> themesSettings = [];

    public ThemeSettings? Find(string theme) => themesSettings.GetValueOrDefault(theme);

    public ThemeSettings GetThemeSettings(string theme)
    {
        if (Find(theme) is { } settings)
            return settings;
        Log.Info("No settings for theme " + theme);
        return themesSettings.First().Value;
    }
}
