namespace Brakkel.Commerce;

public class TriggeredOffersVo
{
    public List<OfferVo> ActiveOffers = [];
    public Queue<OfferVo> OfferQueue = [];
    /// Once for each time that an offer has ended.
    public List<string> ShowedOffers = [];
    public List<string> CycledOffers = [];
    public PlayerOfferType PlayerOfferType = PlayerOfferType.NonPaying;
}
