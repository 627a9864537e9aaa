namespace Http;

public interface IHttpDownloadFileResponse : IHttpResponse
{
    string? ETag { get; }
    /// <summary>The path that was requested for the file, even if the download has failed.</summary>
    string OutputPath { get; }
}
