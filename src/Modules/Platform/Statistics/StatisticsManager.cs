using Brakkel.Core;

namespace Modules.Platform;

/// <summary>Keeps the player's settings, progress and country in the preferences.</summary>
[InitQueueService(-10, typeof(IStatisticsManager))]
public sealed class StatisticsManager : IStatisticsManager
{
    const bool IsVibrationEnabledByDefault = true, IsMusicEnabledByDefault = true, IsSoundEnabledByDefault = true;
    const int CurrentLevelNumberByDefault = 1, CurrentKeysCountByDefault = 0, CurrentStarsCountByDefault = 0, SoftCurrencyDefault = 0;
    const string
        SettingsVibrationState = "settings_vibration_state",
        SettingsMusicState = "settings_music_state",
        SettingsSoundState = "settings_sound_state",
        CurrentLevelNumberKey = "current_level_number",
        CurrentKeysCountKey = "current_keys_count",
        CurrentStarsCountKey = "current_stars_count",
        SoftCurrencyKey = "soft_currency",
        CountryCodeKey = "country_code",
        ChinaCountryCode = "ch";

    public event Action<int>? OnCurrentLevelChanged;

    public bool IsVibrationEnabled
    {
        get => CustomPlayerPrefs.GetBool(SettingsVibrationState, IsVibrationEnabledByDefault);
        set => CustomPlayerPrefs.SetBool(SettingsVibrationState, value);
    }

    public bool IsMusicEnabled
    {
        get => CustomPlayerPrefs.GetBool(SettingsMusicState, IsMusicEnabledByDefault);
        set => CustomPlayerPrefs.SetBool(SettingsMusicState, value);
    }

    public bool IsSoundEnabled
    {
        get => CustomPlayerPrefs.GetBool(SettingsSoundState, IsSoundEnabledByDefault);
        set => CustomPlayerPrefs.SetBool(SettingsSoundState, value);
    }

    public int CurrentLevelNumber
    {
        get => CustomPlayerPrefs.GetInt(CurrentLevelNumberKey, CurrentLevelNumberByDefault);
        set
        {
            if (value == CurrentLevelNumber)
                return;
            CustomPlayerPrefs.SetInt(CurrentLevelNumberKey, value);
            OnCurrentLevelChanged?.Invoke(value);
        }
    }

    public int CurrentKeysCount
    {
        get => CustomPlayerPrefs.GetInt(CurrentKeysCountKey, CurrentKeysCountByDefault);
        set => CustomPlayerPrefs.SetInt(CurrentKeysCountKey, value);
    }

    public int CurrentStarsCount
    {
        get => CustomPlayerPrefs.GetInt(CurrentStarsCountKey, CurrentStarsCountByDefault);
        set => CustomPlayerPrefs.SetInt(CurrentStarsCountKey, value);
    }

    public int SoftCurrency
    {
        get => CustomPlayerPrefs.GetInt(SoftCurrencyKey, SoftCurrencyDefault);
        set => CustomPlayerPrefs.SetInt(SoftCurrencyKey, value);
    }

    public string CountryCode
    {
        get => CustomPlayerPrefs.GetString(CountryCodeKey);
        set => CustomPlayerPrefs.SetString(CountryCodeKey, value);
    }

    public bool IsLocatedInChina => CountryCode == ChinaCountryCode;
}
