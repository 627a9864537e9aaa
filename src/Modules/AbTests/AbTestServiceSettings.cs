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

    /// <summary>Creates the settings with the A/B test data that the modules need.</summary>
    public AbTestServiceSettings()
    {
        if (BuildSettings.AbTestHost is { Length: > 0 } host)
            Endpoint = host + EndpointPath;
        foreach (var type in RequiredAbDataStorage.Instance.GetAllTestDataTypes())
            if (type is not null)
                testsData.Add(type, (IAbTestData)Activator.CreateInstance(type)!);
    }

    /// <summary>Uses a manifest from the content folder instead of asking a server.</summary>
    public AbTestServiceSettings(string testManifestAssetPath, IEventLogger? eventLogger = null) : this() =>
        (this.testManifestAssetPath, this.eventLogger) = (testManifestAssetPath, eventLogger);

    /// <summary>The address of the server. When this is empty, no server is asked.</summary>
    public string Endpoint { get; set; } = "";
    public string ProjectName { get; set; } = "";
    public int ManifestRequestingTimeout { get; set; } = 3;
    public Dictionary<Type, IAbTestData> TestsData => testsData;

    /// <summary>Setting this adds to the existing data. Data of the same class is replaced.</summary>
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
