using Modules.General.Abstraction;
using Newtonsoft.Json.Linq;

namespace Modules.AbTests;

public sealed class RemoteConfigModel : IRemoteConfigModel
{
    public string? Version { get; set; }
    public JObject? Data { get; set; }
}
