namespace Http;

public static class HttpDownloadFileRequestExtensions
{
    /// The tag goes as it is, without quotes. Without a tag, what is there stays.
    public static IHttpDownloadFileRequest IfNonMatch(this IHttpDownloadFileRequest request, string? eTag)
    {
        request.SetHeader("If-None-Match", eTag);
        return request;
    }
}
