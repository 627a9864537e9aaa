using R3;

namespace Brakkel.UI;

/// <summary>The game's texts in the player's language.</summary>
public interface ILocalizationProvider
{
    Observable<SystemLanguage> OnChangeLanguage { get; }
    string Get(string key);
    /// <summary>Returns the text with its placeholders filled in.</summary>
    string Get(string key, params object[] args);
    bool HasKey(string key);
    SystemLanguage GetCurrentLanguage();
    List<SystemLanguage> GetAvailableLanguages { get; }
    void ChangeLanguage(SystemLanguage language);
    /// <summary>Formats a remaining time.</summary>
    string GetTime(TimeSpan time);
    void ChangeLocalization();
    int GetTemplateCount(string template);
}
