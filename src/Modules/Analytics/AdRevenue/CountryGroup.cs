namespace Modules.Analytics;

/// <summary>Countries in which adverts earn about the same.</summary>
public class CountryGroup
{
    public List<string> CountryCode = [];
    /// <summary>The thresholds in dollars that are reported when the player's revenue reaches them.</summary>
    public List<float> RevenueValue = [];
}
