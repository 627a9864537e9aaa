using Newtonsoft.Json.Linq;

namespace Modules.General.Abstraction;

public interface IAbTestDataModel
{
    /// The share of players who take part.
    int Percent { get; set; }
    /// The groups by name.
    JObject? Data { get; set; }
    (string? groupName, JObject? groupData) GetRandomTestData();
}
