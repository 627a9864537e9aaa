namespace Brakkel.Commerce;

/// <summary>An offer in a slot of the shop, together with the settings of the offer and the slot.</summary>
public sealed class ShopSlotItemDto
{
    readonly OfferSlotModel offerSlotModel;

    ShopSlotItemDto(SlotItemVo slotItemVo, OfferModel offerModel, OfferSlotModel offerSlotModel) =>
        (SlotItemVo, OfferModel, this.offerSlotModel) = (slotItemVo, offerModel, offerSlotModel);

    public SlotItemVo SlotItemVo { get; }
    public OfferModel OfferModel { get; }
    /// <summary>How long an offer stays in the slot, in hours.</summary>
    public int SlotLifeTime => offerSlotModel.SlotTimerInHours;

    public static ShopSlotItemDto CreateDto(SlotItemVo slotItemVo, OfferModel offerModel, OfferSlotModel offerSlotModel) => new(slotItemVo, offerModel, offerSlotModel);
}
