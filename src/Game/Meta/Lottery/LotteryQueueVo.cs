namespace Brakkel.Meta;

public class LotteryQueueVo
{
    public int LastShowedPatternIndex = -1;
    public List<LotteryPatternVo> PatternVos = [];
    public PlayerLotteryAdType PlayerLotteryAdType;
}
