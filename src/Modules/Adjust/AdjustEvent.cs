namespace Modules.Adjust;

public sealed record AdjustEvent(string Token)
{
    public Dictionary<string, string> CallbackParameters { get; init; } = [];
    /// With its currency, for events that are worth money.
    public (double Amount, string Currency)? Revenue { get; init; }
    public string? TransactionId { get; init; }
}
