namespace Http;

/// <summary>An operation that decides when and how often another operation is sent.</summary>
public interface IHttpPolicy<T> : IHttpOperation<T>;
