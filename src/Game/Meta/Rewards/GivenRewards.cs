using Brakkel.Composition;

namespace Brakkel.Meta;

/// <summary>The rewards that the player has received, in the order in which they are shown.</summary>
public sealed record GivenRewards(List<GivenReward> Things, List<ChestRewardDto> Chests)
{
    /// <summary>Creates a list of rewards that were given elsewhere and only have to be shown.</summary>
    public static GivenRewards Known(params IEnumerable<RewardData> rewards) => new([.. rewards.Select(static r => new GivenReward(r, IsNew: false))], []);

    /// <summary>All currencies, including those from chests, for example to let them fly to their counters.</summary>
    public IEnumerable<CurrencyVo> Money => Things.Where(static t => t.Reward.Type == RewardType.Currency)
        .Select(static t => new CurrencyVo(t.Reward.SubtypeAsCurrency, t.Reward.Count)).Concat(Chests.SelectMany(static c => c.CurrencyRewards));
}
