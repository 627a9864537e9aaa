using Brakkel.Engine;

namespace Google.ApiPlugin;

/// <summary>A request that keeps the answer in memory.</summary>
public class SimpleRequest(string url, string? form = null) : BaseRequest(url)
{
    protected override WebRequest CreateEngineWebRequest(string url, string webMethod) =>
        new(url, webMethod) { Timeout = TimeSpan.FromSeconds(10), Form = form };
}
