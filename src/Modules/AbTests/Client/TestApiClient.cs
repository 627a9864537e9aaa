using Brakkel.Engine;
using Http;
using Modules.General.Abstraction;

namespace Modules.AbTests;

/// <summary>Reads the manifest from the content folder, after a delay like that of a server.</summary>
public sealed class TestApiClient(string assetPath = TestApiClient.DefaultAssetPath, IEventLogger? eventLogger = null) : ApiClient(eventLogger)
{
    public const string DefaultAssetPath = "ab_manifest_test";
    /// <summary>In milliseconds.</summary>
    const int Delay = 1000;

    protected override async Task<(int responseCode, AbTestManifest? manifest, string? eTag)> DownloadManifestAsync(string? eTag, CancellationToken cancellationToken)
    {
        await Task.Delay(Delay, cancellationToken);
        return Assets.Load<string>(assetPath) is { } json ? (HttpResponseCode.Ok, CreateManifestFromJson(json), null) : (HttpResponseCode.BadRequest, null, null);
    }
}
