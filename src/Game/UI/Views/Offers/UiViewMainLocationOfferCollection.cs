namespace Brakkel.UI;

public class UiViewMainLocationOfferCollection : UiCollection<UiViewMainLocationOfferItem>;
