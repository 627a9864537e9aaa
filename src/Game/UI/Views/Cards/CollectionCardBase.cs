namespace Brakkel.UI;

/// Cards, or places for cards.
public class CollectionCardBase : UiCollection<UiView>;
