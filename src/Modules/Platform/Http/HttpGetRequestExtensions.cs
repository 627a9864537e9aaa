namespace Http;

public static class HttpGetRequestExtensions
{
    /// The server answers 304 if it has nothing newer than what bears this tag.
    public static IHttpGetRequest IfNonMatch(this IHttpGetRequest request, string? eTag)
    {
        request.SetHeader("If-None-Match", $"\"{eTag}\"");
        return request;
    }
}
