using Http;
using Modules.General.Abstraction;
using Modules.Platform;

namespace Modules.AbTests;

/// <summary>Asks the server for the project's manifest.</summary>
public sealed class WebApiClient(string endpoint, string projectName, IEventLogger? eventLogger) : ApiClient(eventLogger)
{
    const string TestUrlPrefix = "test";

    readonly EngineHttpClient httpClient = new(endpoint);

    protected override bool HasSource => endpoint.Length > 0;

    protected override async Task<(int responseCode, AbTestManifest? manifest, string? eTag)> DownloadManifestAsync(string? eTag, CancellationToken cancellationToken)
    {
        string path = $"/{Platform}/{projectName}.json";
        if (AbTestService.IsTestUrlChosen)
            path = $"/{TestUrlPrefix}{path}";
        var response = await httpClient.Get(path).IfNonMatch(eTag).AddUniformRepeater().SendAsync(cancellationToken);
        return (response.ResponseCode, response.ResponseCode == HttpResponseCode.Ok ? CreateManifestFromJson(response.Body ?? "") : null, response.ETag);
    }

    static string Platform => PlatformInfo.AndroidTarget switch
    {
        AndroidTarget.GooglePlay => "android",
        AndroidTarget.Amazon => "amazon",
        AndroidTarget.Huawei => "huawei",
        var target => throw new NotSupportedException($"There are no manifests for {target}."),
    };
}
