namespace Http;

public interface IHttpGetResponse : IHttpResponse
{
    /// The version of what was sent, without quotes.
    string? ETag { get; }
    string? Body { get; }
}
