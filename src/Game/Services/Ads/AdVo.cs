namespace Brakkel.Ads;

/// Which adverts the player has watched; part of the saved game.
public class AdVo
{
    /// When each occasion's adverts were shown, in local time, the oldest first.
    public Dictionary<string, List<DateTime>> PlacementShowCount = [];
}
