using Brakkel.Engine;

namespace Google.ApiPlugin;

/// <summary>A web request for an online table.</summary>
public abstract class BaseRequest(string url)
{
    Dictionary<string, string>? headers;

    protected abstract WebRequest CreateEngineWebRequest(string url, string webMethod);

    public void SetupHeaders(Dictionary<string, string>? headers) => this.headers = headers;

    public async Task SendRequest(string webMethod, Action<WebRequest>? onCompleted = null)
    {
        var request = CreateEngineWebRequest(url, webMethod);
        foreach (var (name, value) in headers ?? [])
            request.Headers[name] = value;
        request.Send();
        while (!request.IsDone)
            await Task.Delay(100);
        onCompleted?.Invoke(request);
    }
}
