namespace Brakkel.Commerce;

public class DailyDealsVo
{
    /// <summary>When the player last got new deals for an advert, in UTC.</summary>
    public DateTime LastUpdateForAdsDateTime;
    /// <summary>When the current deals end, in local time.</summary>
    public DateTime CompleteDateTime;
    public List<DailyDealsCardDataVo> Cards = [];
    public int ChestsOpen;
    public int TotalChestOpen;
}
