using Brakkel.Composition;

namespace Brakkel.Ads;

/// What an advert gives, and how often.
public class AdOfferInfo
{
    public int DailyLimit;
    /// Counted from 1 over all chapters.
    public int AvailableFromJourney;
    public bool IsEnabled;
    public RewardData? Reward;
}
