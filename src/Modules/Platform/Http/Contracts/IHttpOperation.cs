namespace Http;

/// Something to send and wait for; it may be sent again.
public interface IHttpOperation<T>
{
    /// On the main thread, where it also ends. A server's refusal is an answer; only a cancelled token or a mistake of the program throws.
    Task<T> SendAsync(CancellationToken cancellationToken);
}
