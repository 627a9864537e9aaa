namespace Modules.Adjust;

public sealed record AdjustEvent(string Token)
{
    public Dictionary<string, string> CallbackParameters { get; init; } = [];
    /// <summary>The revenue and its currency, or null for events that earn no money.</summary>
    public (double Amount, string Currency)? Revenue { get; init; }
    public string? TransactionId { get; init; }
}
