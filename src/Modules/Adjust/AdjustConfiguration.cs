namespace Modules.Adjust;

/// <summary>The configuration of the Adjust library. What is sent to the sandbox doesn't count.</summary>
public sealed record AdjustConfiguration(string AppToken, bool IsSandbox)
{
    public bool IsVerbose { get; init; } = true;
    public bool IsLogSuppressionAllowed => !IsSandbox;
    public bool IsSendingInBackground { get; init; } = true;
}
