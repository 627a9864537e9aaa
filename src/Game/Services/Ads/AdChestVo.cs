namespace Brakkel.Ads;

public class AdChestVo
{
    public int CurrentViews;
    public int TotalChestsOpen;
}
