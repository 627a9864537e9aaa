using Modules.General.Abstraction;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Modules.AbTests;

/// What holds for this player: the values for everybody, and those of his group.
public sealed class AbTestManifest : IAbTestManifest
{
    public const string FormatVersion = "2.0", DefaultGroupName = "hardcoded";

    // Stored in this order.
    public string? ETag { get; set; }
    public string? RemoteConfigVersion { get; set; }
    public JObject? RemoteConfigData { get; set; }
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)] public string AbTestGroupName { get; set; } = DefaultGroupName;
    public JObject? AbTestData { get; set; }

    /// How analytics calls the values for everybody.
    [JsonIgnore]
    public string RemoteConfigAlias => RemoteConfigData is null ? DefaultGroupName : RemoteConfigVersion + "_default";

    /// In no group: everything stays as it was built.
    public static AbTestManifest CreateDefault() => new();

    /// One flat set of names for all records. A value that does not fit is told and skipped, the others are read.
    public void PopulateTestsData(Dictionary<Type, IAbTestData> testsData)
    {
        foreach (var data in testsData.Values)
        {
            var settings = AbTestServiceUtils.CreateAdvancedJsonSerializerSettings();
            settings.Error = (_, failure) =>
            {
                CustomDebug.LogError($"[ABTest] {data.GetType().Name}: {failure.ErrorContext.Error.Message}");
                failure.ErrorContext.Handled = true;
            };
            var serializer = AbTestServiceUtils.CreateDefaultJsonSerializer(settings);
            foreach (var values in (JObject?[])[RemoteConfigData, AbTestData])
                if (values is not null)
                {
                    using var reader = values.CreateReader();
                    serializer.Populate(reader, data);
                }
        }
    }
}
