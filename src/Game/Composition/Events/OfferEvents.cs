using Brakkel.Commerce;
using R3;

namespace Brakkel.Events;

/// <summary>The events of offers and of the slots in the shop.</summary>
public sealed class OfferEvents
{
    readonly Subject<OfferModel> onOfferActivated = new();
    readonly Subject<OfferModel> onOfferBought = new();
    readonly Subject<OfferModel> onOfferExpired = new();
    readonly Subject<SlotItemVo> onSlotItemExpired = new();
    readonly Subject<ShopSlotItemDto> onSlotItemUpdated = new();
    readonly Subject<Unit> onOfferServiceInitialized = new();
    readonly Subject<Unit> onShopOfferInitialized = new();

    public Observable<OfferModel> OnOfferActivated => onOfferActivated.AsObservable();
    public void ActivateOffer(OfferModel offerModel) => onOfferActivated.OnNext(offerModel);

    public Observable<OfferModel> OnOfferBought => onOfferBought.AsObservable();
    public void BuyOffer(OfferModel offerModel) => onOfferBought.OnNext(offerModel);

    public Observable<OfferModel> OnOfferExpired => onOfferExpired.AsObservable();
    public void ExpiredOffer(OfferModel offerModel) => onOfferExpired.OnNext(offerModel);

    public Observable<SlotItemVo> OnSlotItemExpired => onSlotItemExpired.AsObservable();
    public void ExpireSlotItem(SlotItemVo slotItemVo) => onSlotItemExpired.OnNext(slotItemVo);

    public Observable<ShopSlotItemDto> OnSlotItemUpdated => onSlotItemUpdated.AsObservable();
    public void UpdateSlotItem(ShopSlotItemDto slotItemDto) => onSlotItemUpdated.OnNext(slotItemDto);

    public Observable<Unit> OnOfferServiceInitialized => onOfferServiceInitialized.AsObservable();
    public void InitOfferService() => onOfferServiceInitialized.OnNext(Unit.Default);

    public Observable<Unit> OnShopOfferInitialized => onShopOfferInitialized.AsObservable();
    public void InitShopOfferService() => onShopOfferInitialized.OnNext(Unit.Default);
}
