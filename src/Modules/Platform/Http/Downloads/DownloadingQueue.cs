namespace Http;

/// Downloads one file after another, in the order in which they were asked for. Used on the main thread.
///
///     queue.Enqueue(request);
///     var response = await request.Task;
public sealed class DownloadingQueue(IHttpClient httpClient)
{
    readonly Queue<DownloadFileRequest> queue = new();
    CancellationToken executionCancellationToken;

    public bool InProgress { get; private set; }

    public void Enqueue(DownloadFileRequest request)
    {
        queue.Enqueue(request);
        if (!InProgress)
            _ = ExecuteAsync(executionCancellationToken);
    }

    /// Counts from the next run on; a run begins with a request to an idle queue.
    public void SetExecutionCancellationToken(CancellationToken cancellationToken) => executionCancellationToken = cancellationToken;

    /// Ends when the queue is empty. A cancelled token cancels everything that is left in it.
    public async Task ExecuteAsync(CancellationToken cancellationToken)
    {
        InProgress = true;
        while (!cancellationToken.IsCancellationRequested && queue.TryDequeue(out var request))
        {
            // Nobody waits for it any more.
            if (request.Task.IsCompleted)
                continue;
            try
            {
                request.TrySetResult(await Download(request, cancellationToken));
            }
            catch (OperationCanceledException)
            {
                request.TrySetCanceled();
            }
            catch (Exception error)
            {
                request.TrySetException(error);
            }
        }
        while (queue.TryDequeue(out var left))
            left.TrySetCanceled();
        InProgress = false;
    }

    async Task<DownloadFileResponse> Download(DownloadFileRequest request, CancellationToken cancellationToken)
    {
        // The headers are the client's: a file's tag must not speak for what comes before or after it.
        httpClient.Headers.Remove("If-None-Match");
        IHttpDownloadFileResponse response;
        try
        {
            response = await httpClient.DownloadFile(request.Url, request.Path).IfNonMatch(request.ETag).AddUniformRepeater().SendAsync(cancellationToken);
        }
        finally
        {
            httpClient.Headers.Remove("If-None-Match");
        }
        return response.ResponseCode switch
        {
            HttpResponseCode.Ok => new(response.ResponseCode, response.OutputPath, response.ETag),
            HttpResponseCode.NotModified => new(response.ResponseCode, ETag: response.ETag),
            _ => new(response.ResponseCode),
        };
    }
}
