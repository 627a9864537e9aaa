namespace Brakkel.UI;

/// <summary>A list of cards, or of places for cards.</summary>
public class CollectionCardBase : UiCollection<UiView>;
