namespace Http;

public interface IHttpPostRequest : IHttpRequest<IHttpPostResponse>
{
    /// <summary>The body of the request. It counts as JSON unless the "Content-Type" header says otherwise.</summary>
    string PostData { get; set; }
}
