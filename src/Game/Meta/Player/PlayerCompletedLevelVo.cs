namespace Brakkel.Meta;

public class PlayerCompletedLevelVo
{
    /// Counted through all chapters.
    public int AbsoluteLevelNumber;
    public List<SessionResultVo> sessionResultVos = [];
}
