using Newtonsoft.Json;

namespace Modules.AbTests;

public sealed class SamplingServiceStorage
{
    /// <summary>Whether the second draw, which the settings may allow, has already taken place.</summary>
    public bool IsEventSamplingMigrated;
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public Dictionary<string, SamplingServiceStorageDatum> DataPerModule = [];
}
