namespace Modules.Adjust;

/// In the sandbox nothing counts.
public sealed record AdjustConfiguration(string AppToken, bool IsSandbox);
