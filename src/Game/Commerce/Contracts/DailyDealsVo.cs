namespace Brakkel.Commerce;

public class DailyDealsVo
{
    /// UTC.
    public DateTime LastUpdateForAdsDateTime;
    /// Local time.
    public DateTime CompleteDateTime;
    public List<DailyDealsCardDataVo> Cards = [];
    public int ChestsOpen;
    public int TotalChestOpen;
}
