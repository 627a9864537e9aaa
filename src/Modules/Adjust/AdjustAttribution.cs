namespace Modules.Adjust;

public sealed record AdjustAttribution(string Campaign);
