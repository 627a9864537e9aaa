using Modules.General.Abstraction;

namespace Modules.Analytics;

public sealed class CachedEvent : CachedItem
{
    public string eventName = "";
    public Dictionary<string, string>? parameters;

    public override void Send(IAnalyticsProcessor processor)
    {
        if (type is null)
            processor.SendEvent(eventName, parameters);
        else
            processor.SendEvent(type, eventName, parameters);
    }
}
