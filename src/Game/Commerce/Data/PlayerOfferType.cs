namespace Brakkel.Commerce;

public enum PlayerOfferType { None, Paying, NonPaying, Base }
