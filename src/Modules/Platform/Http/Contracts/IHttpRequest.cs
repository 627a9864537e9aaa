namespace Http;

public interface IHttpRequest<T> : IHttpOperation<T>
{
    IHttpClient HttpClient { get; }
    /// The client's own: what is set here goes with its later requests, too.
    IDictionary<string, string> Headers { get; }
    /// What follows the "?" of the address, not yet escaped.
    IDictionary<string, string> Parameters { get; }
    string Url { get; }
}
