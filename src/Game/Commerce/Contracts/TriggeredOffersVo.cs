namespace Brakkel.Commerce;

public class TriggeredOffersVo
{
    public List<OfferVo> ActiveOffers = [];
    public Queue<OfferVo> OfferQueue = [];
    /// <summary>The IDs of the offers that have ended. An ID is in the list once for each time that its offer has ended.</summary>
    public List<string> ShowedOffers = [];
    public List<string> CycledOffers = [];
    public PlayerOfferType PlayerOfferType = PlayerOfferType.NonPaying;
}
