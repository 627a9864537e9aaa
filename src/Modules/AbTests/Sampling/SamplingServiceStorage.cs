using Newtonsoft.Json;

namespace Modules.AbTests;

public sealed class SamplingServiceStorage
{
    /// <summary>Whether the player has already taken part in the second draw, which `IsSamplingMigrationAllowed` allows.</summary>
    public bool IsEventSamplingMigrated;
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public Dictionary<string, SamplingServiceStorageDatum> DataPerModule = [];
}
