using Brakkel.Core;
using Modules.Platform;

namespace Modules.Tarnlet.RateUs;

/// <summary>The store pages where players rate the game, and whether this player has been asked and has answered.</summary>
public sealed class RateUsSettings : ScriptableSingleton<RateUsSettings>
{
    const string WasRateUsShownKey = "was_rate_us_shown", WasGameRatedKey = "was_game_rated";

    /// <summary>The addresses of the game's pages in the stores.</summary>
    public string urlAndroid = "", urlIos = "";

    public static bool WasGameRateShown
    {
        get => CustomPlayerPrefs.GetBool(WasRateUsShownKey);
        set => CustomPlayerPrefs.SetBool(WasRateUsShownKey, value);
    }

    public static bool WasGameRated
    {
        get => CustomPlayerPrefs.GetBool(WasGameRatedKey);
        set => CustomPlayerPrefs.SetBool(WasGameRatedKey, value);
    }
}
