namespace Http;

public static class HttpDownloadFileRequestExtensions
{
    /// <summary>
    /// Lets the server answer 304 if the file still has this tag. Adds no quotes to the tag. If it is null, the header stays unchanged.
    /// </summary>
    public static IHttpDownloadFileRequest IfNonMatch(this IHttpDownloadFileRequest request, string? eTag)
    {
        request.SetHeader("If-None-Match", eTag);
        return request;
    }
}
