using Brakkel.Analytics;

namespace Modules.AppsFlyer;

public class AppsFlyerAnalyticsServiceImplementor(AppsFlyerSettings appsFlyerSettings) : AbsentBackEnd
{
    public AppsFlyerSettings Settings => appsFlyerSettings;
}
