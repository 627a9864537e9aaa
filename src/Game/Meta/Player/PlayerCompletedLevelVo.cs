namespace Brakkel.Meta;

public class PlayerCompletedLevelVo
{
    /// <summary>The number of the level, counted through all chapters.</summary>
    public int AbsoluteLevelNumber;
    public List<SessionResultVo> sessionResultVos = [];
}
