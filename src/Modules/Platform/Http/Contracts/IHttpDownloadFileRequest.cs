namespace Http;

public interface IHttpDownloadFileRequest : IHttpRequest<IHttpDownloadFileResponse>
{
    /// A file that is there is replaced when a whole new one has come (200), and otherwise stays.
    string OutputPath { get; }
}
