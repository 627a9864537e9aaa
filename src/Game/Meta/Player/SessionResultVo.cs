namespace Brakkel.Meta;

public class SessionResultVo
{
    public PlayerLevelCompletedType LevelCompletedType;
    /// Local time.
    public DateTime SessionEndTime;
}
