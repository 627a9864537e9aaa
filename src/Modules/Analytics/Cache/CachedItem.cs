using Modules.General.Abstraction;
using Newtonsoft.Json;

namespace Modules.Analytics;

/// <summary>An item for the analytics services. The names of its fields are part of the stored data.</summary>
public abstract class CachedItem
{
    /// <summary>The class of the service that gets the item, or null for all services.</summary>
    [JsonProperty(Order = -1), JsonConverter(typeof(BackEndClassConverter))]
    public Type? type;

    public abstract void Send(IAnalyticsProcessor processor);
}
