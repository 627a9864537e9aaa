namespace Brakkel.Commerce;

/// <summary>The stored state of an offer in a slot of the shop.</summary>
public class SlotItemVo
{
    public string SlotId = "";
    public string OfferId = "";
    public DateTime SlotStartDate;
    public bool IsBought;
}
