namespace Brakkel.Commerce;

public class PurchasedProductVo
{
    public string ProductIdentifier = "";
    /// Local time.
    public DateTime BuyingData;
}
