using Modules.General.Abstraction;

namespace Modules.Analytics;

public class AnalyticsManagerSettings : IAnalyticsManagerSettings
{
    public IAnalyticsService[] Services { get; set; } = [];
}
