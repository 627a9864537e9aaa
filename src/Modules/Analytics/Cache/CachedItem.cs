using Modules.General.Abstraction;
using Newtonsoft.Json;

namespace Modules.Analytics;

/// Something for the back-ends. Its fields are stored as they are named here.
public abstract class CachedItem
{
    /// The one back-end that it is for; null for all of them.
    [JsonProperty(Order = -1), JsonConverter(typeof(BackEndClassConverter))]
    public Type? type;

    public abstract void Send(IAnalyticsProcessor processor);
}
