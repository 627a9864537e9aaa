namespace Brakkel.Meta;

/// <summary>A chest that the player has won.</summary>
public class ChestVo
{
    public const int ChapterNotSet = -1;

    public string Id = "";
    public Guid Guid = Guid.NewGuid();
    /// <summary>Whether the waiting time has started.</summary>
    public bool IsUnlock;
    /// <summary>In UTC.</summary>
    public DateTime StartUnlockTime;
    /// <summary>The chapter that determines the contents, counted from 1.</summary>
    public int Chapter = ChapterNotSet;
}
