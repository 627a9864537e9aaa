using Modules.General.Abstraction;

namespace Modules.Analytics;

/// <summary>
/// A conversion event. When it has been stored and read again, its numbers are of type `long` or `double`, even if they were `float` before.
/// </summary>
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
