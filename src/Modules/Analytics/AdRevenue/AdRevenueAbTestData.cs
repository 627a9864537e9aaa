using Modules.General.Abstraction;

namespace Brakkel.Analytics;

public class AdRevenueAbTestData : IAbTestData
{
    public Dictionary<string, CountryGroup> CountriesGroups => CountriesGroupsSettings.Instance.CountriesGroups;
}
