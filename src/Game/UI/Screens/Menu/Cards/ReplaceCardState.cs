namespace Brakkel.UI;

public enum ReplaceCardState
{
    None,
    /// <summary>The new card is lifted, and the player chooses the card that it replaces.</summary>
    SelectingSlot,
    /// <summary>The new card flies to its place in the deck.</summary>
    Replacing,
}
