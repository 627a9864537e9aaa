namespace Modules.Analytics;

/// Countries in which adverts earn about the same.
public class CountryGroup
{
    public List<string> CountryCode = [];
    /// The sums, in dollars, whose reaching is worth telling.
    public List<float> RevenueValue = [];
}
