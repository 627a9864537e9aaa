namespace Brakkel.Meta;

public class SessionResultVo
{
    public PlayerLevelCompletedType LevelCompletedType;
    /// In local time.
    public DateTime SessionEndTime;
}
