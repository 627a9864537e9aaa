using Newtonsoft.Json.Linq;

namespace Modules.General.Abstraction;

/// Fills the records of tunable values with what the server says for everybody and for this player's group.
public interface IAbTestService
{
    bool IsReady { get; }
    /// By the record's class.
    Dictionary<Type, IAbTestData> TestsData { get; set; }
    bool ShouldUseTestUrl { get; set; }
    IAbTestManifestModel? RemoteManifestModel { get; }
    string GetDefaultGroupName();
    string CurrentGroupName { get; }

    /// Throws before the service is ready, and for a record that nobody registered.
    T GetTestData<T>() where T : class, IAbTestData;

    IAbTestServiceData LoadServiceData();

    /// Puts the player into a group by hand; without a model, he gets no values from the server either.
    void SetManifest(IAbTestManifestModel? model, string groupName, JObject? groupData, string? eTag);

    void ResetAbTestData();
}
