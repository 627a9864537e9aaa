namespace Http;

/// <summary>Repeats a failed operation, always after the same delay.</summary>
public sealed class UniformRepeater<T>(IHttpOperation<T> operation) : BaseRepeater<T>(operation) where T : IHttpResponse
{
    int attempt;

    /// <summary>In milliseconds.</summary>
    public int Delay { get; set; } = 1000;
    /// <summary>The maximum number of attempts, including the first one, or 0 for no limit.</summary>
    public int MaxAttempts { get; set; } = 2;

    protected override int GetNextDelayTime() => MaxAttempts > 0 && ++attempt >= MaxAttempts ? -1 : Delay;
    protected override void Reset() => attempt = 0;
}
