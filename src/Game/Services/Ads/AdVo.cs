namespace Brakkel.Ads;

/// <summary>The adverts that the player has watched. Part of the saved data.</summary>
public class AdVo
{
    /// <summary>The local times at which adverts were shown, by placement and with the oldest first.</summary>
    public Dictionary<string, List<DateTime>> PlacementShowCount = [];
}
