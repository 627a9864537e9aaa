using Brakkel.Composition;

namespace Brakkel.Meta;

/// One lottery, as the player sees it.
public sealed record LotteryPatternDto(LotteryTapRewardData RewardTapData, List<RewardData> Rewards, int PresetTapIndex, LotteryPattern LotteryPattern);
