using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.DevMenu;

[JsonObject(MemberSerialization.OptIn)]
public class ColorSchemePreset
{
    public string displayName = "";
    [JsonProperty] public string id = Guid.NewGuid().ToString();
    /// <summary>The colours, by the ids that <see cref="Target.ColorId(int)"/> returns.</summary>
    [JsonProperty] public Dictionary<string, Color> colors = [];
}
