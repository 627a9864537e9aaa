namespace Brakkel.Battle.Levels;

/// Who says each phrase in a room. What they say stands in the languages.
public class RoomDialogsInfo
{
    /// From 0.
    public int room;
    public List<DialogCharacterType> phrasesBy = [];
}
