namespace Http;

/// <summary>Repeats a failed operation, and waits longer before each further attempt.</summary>
public class IncrementalRepeater<T>(IHttpOperation<T> operation) : BaseRepeater<T>(operation) where T : IHttpResponse
{
    int attempt;

    /// <summary>The first delay in milliseconds. Each further delay is longer by this amount.</summary>
    public int BaseDelay { get; set; } = 1000;
    /// <summary>The longest delay in milliseconds, or 0 for no limit.</summary>
    public int MaxDelay { get; set; }
    /// <summary>The maximum number of attempts, including the first one, or 0 for no limit.</summary>
    public int MaxAttempts { get; set; } = 3;

    protected override int GetNextDelayTime()
    {
        attempt++;
        if (MaxAttempts > 0 && attempt >= MaxAttempts)
            return -1;
        long delay = (long)BaseDelay * attempt;
        return (int)Math.Min(delay, MaxDelay > 0 ? MaxDelay : int.MaxValue);
    }

    protected override void Reset() => attempt = 0;
}
