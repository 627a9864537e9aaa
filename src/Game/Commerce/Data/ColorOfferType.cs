namespace Brakkel.Commerce;

public enum ColorOfferType { None, Blue, Lilac, Green, Red }
