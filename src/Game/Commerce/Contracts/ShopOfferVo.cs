namespace Brakkel.Commerce;

public class ShopOfferVo
{
    public Queue<SlotItemVo> HistoryShowSlots = [];
    public List<SlotItemVo> ActiveSlotVoItems = [];
}
