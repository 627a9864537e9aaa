using Brakkel.Analytics;

namespace Modules.Adjust;

public class AdjustAnalyticsServiceImplementor(ZqAdjustSettings adjustSettings) : AbsentBackEnd
{
    public ZqAdjustSettings Settings => adjustSettings;
}
