using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>Three rewards hidden under three cards, and the orders in which taps reveal them.</summary>
public class LotteryPattern
{
    string patternId = "";
    List<RewardData> lotteryRewardData = [];
    List<LotteryTapRewardData> lotteryTapRewardData = [];
    RewardData mainReward = new();
    /// <summary>Whether the pattern is no longer offered once all its cards have been turned over.</summary>
    bool isDisposable;
    PlayerLotteryAdType lotteryAdType;

    public string PatternId => patternId;
    public List<RewardData> LotteryRewardData => lotteryRewardData;
    public List<LotteryTapRewardData> LotteryTapRewardData => lotteryTapRewardData;
    public RewardData MainReward => mainReward;
    public bool IsDisposable => isDisposable;
    public PlayerLotteryAdType PlayerLotteryAdType => lotteryAdType;

    public void SetRemoteData(string id, RewardData main, List<RewardData> rewards, List<LotteryTapRewardData> presets, bool disposable, PlayerLotteryAdType audience) =>
        (patternId, mainReward, lotteryRewardData, lotteryTapRewardData, isDisposable, lotteryAdType) = (id, main, rewards, presets, disposable, audience);
}
