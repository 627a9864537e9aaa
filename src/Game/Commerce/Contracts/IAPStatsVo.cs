namespace Brakkel.Commerce;

public class IAPStatsVo
{
    public List<PurchasedProductVo> PurchasedProducts = [];
}
