namespace Brakkel.Commerce;

/// An offer in a slot of the shop, as it is stored.
public class SlotItemVo
{
    public string SlotId = "";
    public string OfferId = "";
    public DateTime SlotStartDate;
    public bool IsBought;
}
