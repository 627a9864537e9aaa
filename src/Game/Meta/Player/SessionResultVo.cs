namespace Brakkel.Meta;

public class SessionResultVo
{
    public PlayerLevelCompletedType LevelCompletedType;
    /// <summary>In local time.</summary>
    public DateTime SessionEndTime;
}
