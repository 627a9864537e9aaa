namespace Modules.Adjust;

/// <summary>The revenue of a single advert impression.</summary>
public sealed record AdjustAdRevenue(string Source, double Amount, string Currency, string Network, string Unit, string Placement)
{
    public Dictionary<string, string> CallbackParameters { get; init; } = [];
}
