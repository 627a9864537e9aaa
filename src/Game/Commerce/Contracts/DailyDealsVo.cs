namespace Brakkel.Commerce;

public class DailyDealsVo
{
    /// Local times.
    public DateTime LastUpdateForAdsDateTime;
    public DateTime CompleteDateTime;
    public List<DailyDealsCardDataVo> Cards = [];
    public int ChestsOpen;
    public int TotalChestOpen;
}
