namespace Modules.General.Abstraction;

/// The modules' own view of the languages; the game has its texts from elsewhere.
public interface ILocalizationManager
{
    event Action<string>? OnLocaleChanged;
    string CurrentLocale { get; }
    string DeviceLocale { get; }
    bool HasLocale(string locale);
    bool TrySetLocale(string locale, bool isForce);
    List<string> GetAllLocales();
    string GetLocalizedText(string key);
}
