using Brakkel.Composition;

namespace Brakkel.Meta;

/// Of a pack, the card that was in it. New is a card that the player did not have before.
public readonly record struct GivenReward(RewardData Reward, bool IsNew);
