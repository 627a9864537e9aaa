namespace Http;

/// Waits longer each time.
public class IncrementalRepeater<T>(IHttpOperation<T> operation) : BaseRepeater<T>(operation) where T : IHttpResponse
{
    int attempt;

    /// Milliseconds: the first wait, by which each further one is longer.
    public int BaseDelay { get; set; } = 1000;
    /// Milliseconds; 0 for no limit.
    public int MaxDelay { get; set; }
    /// The first one counts; 0 for no limit.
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
