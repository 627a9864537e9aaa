namespace Modules.Adjust;

/// In the sandbox nothing counts.
public sealed record AdjustConfiguration(string AppToken, bool IsSandbox)
{
    public bool IsVerbose { get; init; } = true;
    public bool IsLogSuppressionAllowed => !IsSandbox;
    public bool IsSendingInBackground { get; init; } = true;
}
