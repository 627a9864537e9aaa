namespace Brakkel.Meta;

public class PlayerStatsVo
{
    public List<PlayerCompletedLevelVo> PlayerCompletedLevelVos = [];
    public List<TakenChestVo> ChestTookVos = [];
}
