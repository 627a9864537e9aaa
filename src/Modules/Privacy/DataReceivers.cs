using Modules.Adjust;
using Modules.Adverts;
using Modules.AmplitudeAnalytics;
using Modules.AppsFlyer;
using Modules.Facebook;
using Modules.Firebase;

namespace Modules.Privacy;

/// Who would hear something about the player: the services for which this build has a key or an address. A new one has its line here.
static class DataReceivers
{
    public static bool AreThere =>
        ZqPrivacySettings.Instance.ServerUri.Length > 0
        || ZqAdjustSettings.AppToken.Length > 0
        || ZqAppsFlyerSettings.DevKey.Length > 0
        || ZqAppsFlyerSettings.ImpressionEndpoint.Length > 0
        || ZqAppsFlyerSettings.ClickEndpoint.Length > 0
        || AmplitudeSettings.Instance.ApiKey.Length > 0
        || ZqFacebookSettings.AppID.Length > 0
        || ZqMaxSettings.HasAccount
        // Its key comes with its library.
        || FirebaseManager.Sdk is not RecordedFirebase;
}
