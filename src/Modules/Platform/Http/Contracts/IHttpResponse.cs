namespace Http;

public interface IHttpResponse
{
    /// <summary>The HTTP status code, or 0 if there was no answer.</summary>
    int ResponseCode { get; }
    IReadOnlyDictionary<string, string> Headers { get; }
}
