namespace Brakkel.Commerce;

public class PurchasedProductVo
{
    public string ProductIdentifier = "";
    /// <summary>When the product was bought, in local time.</summary>
    public DateTime BuyingData;
}
