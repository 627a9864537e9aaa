using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.Tarnlet.RateUs;

public sealed class RateUsService : SingletonComponent<RateUsService>
{
    public void RateApp()
    {
        Application.OpenUrl(RateUsSettings.Instance.urlAndroid);
        SetRated();
    }

    public void SetRated() => RateUsSettings.WasGameRated = true;

    /// <summary>There is no native popup for ratings, so this opens the game's page in the store and returns false.</summary>
    public bool TryToShowNativeRatePopupIos()
    {
        Application.OpenUrl(RateUsSettings.Instance.urlIos);
        SetRated();
        return false;
    }
}
