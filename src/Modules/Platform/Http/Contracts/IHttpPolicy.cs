namespace Http;

/// An operation that decides when, and how often, another one is sent.
public interface IHttpPolicy<T> : IHttpOperation<T>;
