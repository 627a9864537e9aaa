namespace Brakkel.Meta;

/// <summary>A card that the player owns.</summary>
public class CardVo
{
    /// <summary>The number of this card, which is unique in the collection. The kind of card is given by `CardId`.</summary>
    public uint Id;
    public string CardId = "";
    public int Level = 1;
    public bool hasBeenSeen;
    /// <summary>Whether this is a placeholder for a card that the player doesn't own. Placeholders are never saved.</summary>
    public bool IsLocked;
}
