namespace Modules.General.Abstraction;

/// <summary>The languages and texts of the modules. The game itself gets its texts elsewhere.</summary>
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
