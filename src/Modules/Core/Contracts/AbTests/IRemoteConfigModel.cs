using Newtonsoft.Json.Linq;

namespace Modules.General.Abstraction;

/// The values for everybody.
public interface IRemoteConfigModel
{
    string? Version { get; set; }
    JObject? Data { get; set; }
}
