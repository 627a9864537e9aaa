using Newtonsoft.Json.Linq;

namespace Modules.General.Abstraction;

public interface IAbTestDataModel
{
    /// <summary>The percentage of players who take part in the test.</summary>
    int Percent { get; set; }
    /// <summary>The data of each test group, by group name.</summary>
    JObject? Data { get; set; }
    (string? groupName, JObject? groupData) GetRandomTestData();
}
