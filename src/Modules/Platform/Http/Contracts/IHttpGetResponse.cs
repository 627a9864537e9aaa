namespace Http;

public interface IHttpGetResponse : IHttpResponse
{
    /// <summary>The version tag of the content, without quotes.</summary>
    string? ETag { get; }
    string? Body { get; }
}
