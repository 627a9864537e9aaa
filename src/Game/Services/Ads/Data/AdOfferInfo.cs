using Brakkel.Composition;

namespace Brakkel.Ads;

/// <summary>The reward for watching an advert, and how often the player can get it.</summary>
public class AdOfferInfo
{
    public int DailyLimit;
    /// <summary>The first level in which the offer is available, counted from 1 through all chapters.</summary>
    public int AvailableFromJourney;
    public bool IsEnabled;
    public RewardData? Reward;
}
