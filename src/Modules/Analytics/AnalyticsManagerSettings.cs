using Modules.General.Abstraction;

namespace Brakkel.Analytics;

public class AnalyticsManagerSettings : IAnalyticsManagerSettings
{
    public IAnalyticsService[] Services { get; set; } = [];
}
