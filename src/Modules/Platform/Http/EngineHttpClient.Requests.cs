using System.Text;
using Brakkel.Engine;

namespace Http;

partial class EngineHttpClient
{
    public abstract class HttpRequest(EngineHttpClient httpClient, string url)
    {
        /// <summary>The milliseconds between two checks whether a request is done.</summary>
        const int PollingDelay = 100;

        public virtual IHttpClient HttpClient => httpClient;
        public virtual IDictionary<string, string> Headers => httpClient.Headers;
        public virtual IDictionary<string, string> Parameters { get; } = new Dictionary<string, string>();
        public virtual string Url => url;

        protected string FullUrl => Parameters.Count == 0 ? url
            : url + "?" + string.Join('&', Parameters.Select(p => $"{Uri.EscapeDataString(p.Key)}={Uri.EscapeDataString(p.Value)}"));

        /// <summary>Sends the request and returns the response. If it is cancelled, aborts the request and throws.</summary>
        protected async Task<TResponse> SendAsync<TResponse>(WebRequest request, Func<WebRequest, TResponse> read, CancellationToken cancellationToken)
        {
            using (request)
            {
                bool isTrusted = httpClient.IsOwnServer(request.Url);
                foreach (var (name, value) in Headers)
                    if (name.Equals("Content-Type", StringComparison.OrdinalIgnoreCase))
                        request.ContentType = value;
                    else if (isTrusted || !name.Equals("Authorization", StringComparison.OrdinalIgnoreCase))
                        request.Headers[name] = value;
                request.Send();
                while (!request.IsDone)
                    await Task.Delay(PollingDelay, cancellationToken);
                if (request.IsConnectionError)
                    Log.Error("Network exception");
                if (request.ResponseHeaders.TryGetValue("ETag", out string? tag))
                    request.ResponseHeaders["ETag"] = tag.Trim('"');
                return read(request);
            }
        }
    }

    public sealed class HttpGetRequest(EngineHttpClient httpClient, string url) : HttpRequest(httpClient, url), IHttpGetRequest
    {
        public Task<IHttpGetResponse> SendAsync(CancellationToken cancellationToken) =>
            SendAsync<IHttpGetResponse>(new(FullUrl), static r => new HttpGetResponse(r.ResponseCode, r.ResponseHeaders, r.Text), cancellationToken);
    }

    public sealed class HttpPostRequest(EngineHttpClient httpClient, string url) : HttpRequest(httpClient, url), IHttpPostRequest
    {
        public string PostData { get; set; } = "";

        public Task<IHttpPostResponse> SendAsync(CancellationToken cancellationToken) =>
            SendAsync<IHttpPostResponse>(new(FullUrl, "POST") { Body = Encoding.UTF8.GetBytes(PostData) },
                static r => new HttpPostResponse(r.ResponseCode, r.ResponseHeaders, r.Text), cancellationToken);
    }

    public sealed class HttpDownloadFileRequest(EngineHttpClient httpClient, string url, string outputPath) : HttpRequest(httpClient, url), IHttpDownloadFileRequest
    {
        public string OutputPath => outputPath;

        /// <summary>Downloads the file. There is no time limit, because a large file may take long, but the caller can cancel the download.</summary>
        public Task<IHttpDownloadFileResponse> SendAsync(CancellationToken cancellationToken) =>
            SendAsync<IHttpDownloadFileResponse>(new(FullUrl) { SavePath = outputPath, Timeout = Timeout.InfiniteTimeSpan },
                r => new HttpDownloadFileResponse(r.ResponseCode, r.ResponseHeaders, outputPath), cancellationToken);
    }
}
