using Brakkel.Core;
using Modules.General;
using Modules.General.Abstraction;
using Modules.Platform;

namespace Modules.AbTests;

public sealed class AbTestServiceSettings : IAbTestServiceSettings
{
    const string EndpointPath = "/v2";

    readonly Dictionary<Type, IAbTestData> testsData = [];
    readonly string? testManifestAssetPath;
    readonly IEventLogger? eventLogger;

    /// Begins with the records that the modules need.
    public AbTestServiceSettings()
    {
        if (BuildSettings.AbTestHost is { Length: > 0 } host)
            Endpoint = host + EndpointPath;
        foreach (var type in RequiredAbDataStorage.Instance.GetAllTestDataTypes())
            if (type is not null)
                testsData.Add(type, (IAbTestData)Activator.CreateInstance(type)!);
    }

    /// With a manifest from the content, in place of a server's.
    public AbTestServiceSettings(string testManifestAssetPath, IEventLogger? eventLogger = null) : this() =>
        (this.testManifestAssetPath, this.eventLogger) = (testManifestAssetPath, eventLogger);

    /// Where it is empty, nobody is asked.
    public string Endpoint { get; set; } = "";
    public string ProjectName { get; set; } = "";
    public int ManifestRequestingTimeout { get; set; } = 3;
    public Dictionary<Type, IAbTestData> TestsData => testsData;

    /// What is set joins the others; a record takes the place of one of its class.
    public IAbTestData[] TestData
    {
        get => [.. testsData.Values];
        set
        {
            foreach (var data in value)
                testsData[data.GetType()] = data;
        }
    }

    public IApiClient CreateApiClient()
    {
        var logger = eventLogger ?? Services.AnalyticsManager;
        if (logger is null)
            CustomDebug.LogWarning("A/B test service requires analytics service. Please set it up before build release.");
        return testManifestAssetPath is null
            ? new WebApiClient(Endpoint, AbTestServiceUtils.FormatProjectName(ProjectName), logger)
            : new TestApiClient(testManifestAssetPath, logger);
    }
}
