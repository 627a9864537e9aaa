namespace Brakkel.Meta;

/// A chest that the player has won.
public class ChestVo
{
    public const int ChapterNotSet = -1;

    public string Id = "";
    public Guid Guid = Guid.NewGuid();
    /// Its time runs.
    public bool IsUnlock;
    /// UTC.
    public DateTime StartUnlockTime;
    /// Whose rewards it gives, from 1.
    public int Chapter = ChapterNotSet;
}
