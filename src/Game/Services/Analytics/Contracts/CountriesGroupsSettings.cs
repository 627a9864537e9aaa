using Brakkel.Core;

namespace Brakkel.Services.Analytics;

public class CountriesGroupsSettings : ScriptableSingleton<CountriesGroupsSettings>
{
    public Dictionary<string, CountryGroup> CountriesGroups = [];
}
