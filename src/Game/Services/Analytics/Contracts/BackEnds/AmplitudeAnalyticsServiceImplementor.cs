using Brakkel.Analytics;

namespace Modules.AmplitudeAnalytics;

public class AmplitudeAnalyticsServiceImplementor(AmplitudeSettings settings) : AbsentBackEnd
{
    public AmplitudeSettings Settings => settings;
}
