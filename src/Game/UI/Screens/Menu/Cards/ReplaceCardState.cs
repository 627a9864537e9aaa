namespace Brakkel.UI;

public enum ReplaceCardState
{
    None,
    /// The card is lifted, and the player chooses the one that makes room.
    SelectingSlot,
    /// It flies there.
    Replacing,
}
