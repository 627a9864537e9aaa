namespace Brakkel.Commerce;

/// An offer that runs or waits.
public class OfferVo
{
    public string OfferId = "";
    /// Local times.
    public DateTime StartDate;
    public DateTime ShowTime;
    public OfferData.Type Type;
    public int ShowedOnSession;
    public string ProductId = "";
    public int ShowedOnBattle;
}
