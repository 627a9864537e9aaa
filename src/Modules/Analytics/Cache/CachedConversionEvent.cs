using Modules.General.Abstraction;

namespace Modules.Analytics;

/// Its numbers come back from the store as long ones: whoever wants a float gets a double.
public sealed class CachedConversionEvent : CachedItem
{
    public string eventName = "";
    public Dictionary<string, object> parameters = [];

    public override void Send(IAnalyticsProcessor processor)
    {
        if (type is null)
            processor.SendConversionEvent(eventName, parameters);
        else
            processor.SendConversionEvent(type, eventName, parameters);
    }
}
