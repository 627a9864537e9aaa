namespace Modules.Adjust;

/// What one showing of an advert has earned.
public sealed record AdjustAdRevenue(string Source, double Amount, string Currency, string Network, string Unit, string Placement)
{
    public Dictionary<string, string> CallbackParameters { get; init; } = [];
}
