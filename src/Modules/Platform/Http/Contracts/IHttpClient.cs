namespace Http;

public interface IHttpClient
{
    /// Sent with every request.
    IDictionary<string, string> Headers { get; }

    // An address that begins with "/" lies below the client's endpoint. Nothing is sent before SendAsync.
    IHttpGetRequest Get(string url);
    IHttpPostRequest Post(string url, string postData);
    IHttpDownloadFileRequest DownloadFile(string url, string outputPath);
}
