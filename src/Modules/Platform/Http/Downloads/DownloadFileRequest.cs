namespace Http;

/// A file that somebody wants, and the promise of it.
public sealed class DownloadFileRequest
{
    readonly TaskCompletionSource<DownloadFileResponse> taskCompletionSource = new();

    /// The tag is that of the copy at hand, if there is one. The token only ends the waiting; a download under way goes on.
    public DownloadFileRequest(string url, string path, string? eTag = null, CancellationToken cancellationToken = default)
    {
        (Url, Path, ETag, CancellationToken) = (url, path, eTag, cancellationToken);
        if (cancellationToken.CanBeCanceled)
            cancellationToken.Register(() => TrySetCanceled());
    }

    public string Url { get; }
    public string Path { get; }
    public string? ETag { get; }
    public CancellationToken CancellationToken { get; }
    public Task<DownloadFileResponse> Task => taskCompletionSource.Task;

    // The first of them counts.
    public bool TrySetResult(DownloadFileResponse response) => taskCompletionSource.TrySetResult(response);
    public bool TrySetCanceled() => taskCompletionSource.TrySetCanceled();
    public bool TrySetException(Exception error) => taskCompletionSource.TrySetException(error);
}
