using Modules.General.Abstraction;

namespace Modules.Analytics;

public class AdRevenueAbTestData : IAbTestData
{
    public Dictionary<string, CountryGroup> CountriesGroups => CountriesGroupsSettings.Instance.CountriesGroups;
}
