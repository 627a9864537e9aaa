using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Brakkel.Tests;

/// <summary>A web server on this machine that answers as the test says, and remembers all requests.</summary>
sealed class LocalServer : IDisposable
{
    readonly HttpListener listener = new();
    readonly Func<HttpListenerRequest, (int Status, string Body)> answer;
    readonly List<string> asked = [];

    public readonly string Address;

    /// <summary>Starts the server. With a status of 0, it doesn't answer at all.</summary>
    public LocalServer(Func<HttpListenerRequest, (int Status, string Body)> answer)
    {
        this.answer = answer;
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}";
        }
        listener.Prefixes.Add(Address + "/");
        listener.Start();
        _ = Task.Run(Serve);
    }

    /// <summary>All requests so far, as "GET /path?query", followed by the headers that matter and by the content.</summary>
    public string[] Asked
    {
        get
        {
            lock (asked)
                return [.. asked];
        }
    }

    async Task Serve()
    {
        while (listener.IsListening)
            try
            {
                var context = await listener.GetContextAsync();
                var request = context.Request;
                string?[] parts =
                [
                    $"{request.HttpMethod} {request.RawUrl}", request.Headers["Authorization"], request.Headers["If-None-Match"], request.ContentType,
                    new StreamReader(request.InputStream).ReadToEnd(),
                ];
                lock (asked)
                    asked.Add(string.Join(" | ", parts.Where(p => !string.IsNullOrEmpty(p))));
                var (status, body) = answer(request);
                if (status == 0)
                    continue;
                context.Response.StatusCode = status;
                context.Response.Headers["ETag"] = "\"7\"";
                context.Response.Close(status == 304 ? [] : Encoding.UTF8.GetBytes(body), willBlock: false);
            }
            catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
    }

    public void Dispose() => listener.Close();
}
