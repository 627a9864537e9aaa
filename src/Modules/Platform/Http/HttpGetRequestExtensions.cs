namespace Http;

public static class HttpGetRequestExtensions
{
    /// <summary>Lets the server answer 304 if the content still has this tag.</summary>
    public static IHttpGetRequest IfNonMatch(this IHttpGetRequest request, string? eTag)
    {
        request.SetHeader("If-None-Match", $"\"{eTag}\"");
        return request;
    }
}
