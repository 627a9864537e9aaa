using Brakkel.Core;

namespace Modules.Analytics;

public class CountriesGroupsSettings : ScriptableSingleton<CountriesGroupsSettings>
{
    public Dictionary<string, CountryGroup> CountriesGroups = [];
}
