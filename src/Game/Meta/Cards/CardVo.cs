namespace Brakkel.Meta;

/// A card that the player owns.
public class CardVo
{
    /// Unique in the collection, whatever the card.
    public uint Id;
    public string CardId = "";
    public int Level = 1;
    public bool hasBeenSeen;
    /// Stands for a card that the player does not own; never stored.
    public bool IsLocked;
}
