using Newtonsoft.Json.Linq;

namespace Modules.General.Abstraction;

/// <summary>The state that the A/B test service keeps between runs.</summary>
public interface IAbTestServiceData
{
    string? ManifestVersion { get; set; }
    JObject? ManifestData { get; set; }
    bool IsModified { get; }
    IAbTestManifestInfo? GetManifestInfo();
    void SetModified();
}
