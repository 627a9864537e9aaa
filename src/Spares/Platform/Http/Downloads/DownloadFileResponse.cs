namespace Http;

/// <summary>
/// The result of a download. 200 means that there is a new file at the path, 304 that the existing copy is still up to date,
/// and any other code that the download has failed. The path is null unless the code is 200.
/// </summary>
public sealed record DownloadFileResponse(int ResponseCode, string? Path = null, string? ETag = null);
