using Modules.General.Abstraction;

namespace Brakkel.Services.Analytics;

public class AnalyticsManagerSettings : IAnalyticsManagerSettings
{
    public IAnalyticsService[] Services { get; set; } = [];
}
