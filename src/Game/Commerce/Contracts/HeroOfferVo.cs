namespace Brakkel.Commerce;

public class HeroOfferVo
{
    /// One at most.
    public List<OfferVo> ActiveOffers = [];
    public List<string> ShowedOffers = [];

    public OfferVo? ActiveOffer => ActiveOffers.FirstOrDefault();
}
