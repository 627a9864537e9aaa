namespace Brakkel.UI;

public sealed class OfferRewardItemCollection : UiCollection<OfferRewardItemView>;
