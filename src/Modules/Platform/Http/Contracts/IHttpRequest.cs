namespace Http;

public interface IHttpRequest<T> : IHttpOperation<T>
{
    IHttpClient HttpClient { get; }
    /// <summary>The headers of the client. Headers that are set here are also sent with its later requests.</summary>
    IDictionary<string, string> Headers { get; }
    /// <summary>The query parameters of the address, unescaped.</summary>
    IDictionary<string, string> Parameters { get; }
    string Url { get; }
}
