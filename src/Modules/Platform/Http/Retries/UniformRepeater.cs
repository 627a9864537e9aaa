namespace Http;

/// Waits equally long each time.
public sealed class UniformRepeater<T>(IHttpOperation<T> operation) : BaseRepeater<T>(operation) where T : IHttpResponse
{
    int attempt;

    /// Milliseconds.
    public int Delay { get; set; } = 1000;
    /// The first one counts; 0 for no limit.
    public int MaxAttempts { get; set; } = 2;

    protected override int GetNextDelayTime() => MaxAttempts > 0 && ++attempt >= MaxAttempts ? -1 : Delay;
    protected override void Reset() => attempt = 0;
}
