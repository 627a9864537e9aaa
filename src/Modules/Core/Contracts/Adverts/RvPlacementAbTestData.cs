namespace Modules.General.Abstraction;

public class RvPlacementAbTestData(string placementName, AbTestRvSettings rvSettings)
{
    public string PlacementName => placementName;
    public AbTestRvSettings RvSettings => rvSettings;
}
