using Modules.General.Abstraction;

namespace Modules.Analytics;

public sealed class CachedUserProperty : CachedItem
{
    public string name = "", value = "";

    public override void Send(IAnalyticsProcessor processor)
    {
        if (type is null)
            processor.SetUserProperty(name, value);
        else
            processor.SetUserProperty(type, name, value);
    }
}
