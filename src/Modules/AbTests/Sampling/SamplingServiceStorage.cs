using Newtonsoft.Json;

namespace Modules.AbTests;

public sealed class SamplingServiceStorage
{
    /// Whether the one further draw, which the settings may allow, has been.
    public bool IsEventSamplingMigrated;
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public Dictionary<string, SamplingServiceStorageDatum> DataPerModule = [];
}
