using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>A lottery as the player sees it.</summary>
public sealed record LotteryPatternDto(LotteryTapRewardData RewardTapData, List<RewardData> Rewards, int PresetTapIndex, LotteryPattern LotteryPattern);
