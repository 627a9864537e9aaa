using Modules.General.Abstraction;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Modules.AbTests;

public sealed class AbTestServiceData : IAbTestServiceData
{
    public string? ManifestVersion { get; set; }
    public JObject? ManifestData { get; set; }

    [JsonIgnore] public bool IsModified { get; private set; }

    public void SetModified() => IsModified = true;

    public IAbTestManifestInfo? GetManifestInfo() => GetManifest();

    /// <summary>Throws when the stored data isn't a valid manifest.</summary>
    public AbTestManifest? GetManifest() => ManifestData?.ToObject<AbTestManifest>();

    public void SetManifest(AbTestManifest manifest)
    {
        ManifestVersion = AbTestManifest.FormatVersion;
        ManifestData = JObject.FromObject(manifest, AbTestServiceUtils.CreateDefaultJsonSerializer());
        SetModified();
    }
}
