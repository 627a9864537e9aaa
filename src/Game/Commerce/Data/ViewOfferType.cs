namespace Brakkel.Commerce;

public enum ViewOfferType { None, StandardOfferView, BloodOffer = 4, New, NewPack }
