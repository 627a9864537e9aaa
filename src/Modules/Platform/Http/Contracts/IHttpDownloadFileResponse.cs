namespace Http;

public interface IHttpDownloadFileResponse : IHttpResponse
{
    string? ETag { get; }
    /// Where the file was to go, whatever the answer.
    string OutputPath { get; }
}
