namespace Http;

public interface IHttpResponse
{
    /// 0 when nobody answered.
    int ResponseCode { get; }
    IReadOnlyDictionary<string, string> Headers { get; }
}
