namespace Brakkel.Battle.Levels;

/// <summary>The speakers of all phrases in a room. The texts are in the language files.</summary>
public class RoomDialogsInfo
{
    /// <summary>The index of the room, starting at 0.</summary>
    public int room;
    public List<DialogCharacterType> phrasesBy = [];
}
