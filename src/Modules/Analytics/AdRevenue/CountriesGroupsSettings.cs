using Brakkel.Core;

namespace Brakkel.Analytics;

public class CountriesGroupsSettings : ScriptableSingleton<CountriesGroupsSettings>
{
    public Dictionary<string, CountryGroup> CountriesGroups = [];
}
