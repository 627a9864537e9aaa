namespace Http;

public interface IHttpDownloadFileRequest : IHttpRequest<IHttpDownloadFileResponse>
{
    /// <summary>The path for the downloaded file. An existing file is replaced only after the new one has arrived completely (status 200).</summary>
    string OutputPath { get; }
}
