namespace Http;

public interface IHttpPostRequest : IHttpRequest<IHttpPostResponse>
{
    /// JSON, unless the header "Content-Type" says otherwise.
    string PostData { get; set; }
}
