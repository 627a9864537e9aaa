using Newtonsoft.Json.Linq;

namespace Modules.General.Abstraction;

/// What is kept from one run to the next.
public interface IAbTestServiceData
{
    string? ManifestVersion { get; set; }
    JObject? ManifestData { get; set; }
    bool IsModified { get; }
    IAbTestManifestInfo? GetManifestInfo();
    void SetModified();
}
