using Brakkel.Engine;

namespace Google.ApiPlugin;

/// <summary>A request that writes the answer to a file.</summary>
public class DownloadRequest(string url, string saveFilePath) : BaseRequest(url)
{
    protected override WebRequest CreateEngineWebRequest(string url, string webMethod) =>
        new(url, webMethod) { Timeout = TimeSpan.FromSeconds(5), SavePath = saveFilePath };
}
