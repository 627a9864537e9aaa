namespace Http;

/// 200: there is a new file at the path. 304: the copy at hand is still good. Anything else: it did not work. The latter two have no path.
public sealed record DownloadFileResponse(int ResponseCode, string? Path = null, string? ETag = null);
