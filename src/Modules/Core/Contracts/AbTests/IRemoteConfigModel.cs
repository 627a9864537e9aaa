using Newtonsoft.Json.Linq;

namespace Modules.General.Abstraction;

/// <summary>The values that the server sends to all players.</summary>
public interface IRemoteConfigModel
{
    string? Version { get; set; }
    JObject? Data { get; set; }
}
