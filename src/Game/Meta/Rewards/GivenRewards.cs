using Brakkel.Composition;

namespace Brakkel.Meta;

/// What the player has really got, in the order in which it is shown. He has it already.
public sealed record GivenRewards(List<GivenReward> Things, List<ChestRewardDto> Chests)
{
    /// For what has come to the player some other way, and is only to be seen.
    public static GivenRewards Known(params IEnumerable<RewardData> rewards) => new([.. rewards.Select(static r => new GivenReward(r, IsNew: false))], []);

    /// All currencies, those from chests too: they may fly to where they are counted.
    public IEnumerable<CurrencyVo> Money => Things.Where(static t => t.Reward.Type == RewardType.Currency)
        .Select(static t => new CurrencyVo(t.Reward.SubtypeAsCurrency, t.Reward.Count)).Concat(Chests.SelectMany(static c => c.CurrencyRewards));
}
