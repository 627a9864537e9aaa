namespace Brakkel.Commerce;

/// <summary>The stored state of an offer that is active or waits in the queue.</summary>
public class OfferVo
{
    public string OfferId = "";
    /// <summary>When the offer started, and when it was last shown. In local time, but in UTC for the offers of heroes.</summary>
    public DateTime StartDate;
    public DateTime ShowTime;
    public OfferData.Type Type;
    public int ShowedOnSession;
    public string ProductId = "";
    public int ShowedOnBattle;
}
