using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Meta;

/// <summary>Finds the icon of a reward.</summary>
public sealed class RewardIconsService(IconSettings iconSettings)
{
    public Sprite? GetRewardIcon(RewardData reward) => reward.Type switch
    {
        RewardType.Currency => iconSettings.GetCurrencyIcon(reward.SubtypeAsCurrency),
        RewardType.Hero => DataHub.Instance.Squads.GetCardById(reward.Subtype)?.RewardBigIcon,
        RewardType.Spell => DataHub.Instance.Spell.GetSpellById(reward.Subtype)?.RewardBigIcon,
        RewardType.Chest => DataHub.Instance.Chests.GetChestInfoById(reward.Subtype)?.ChestIconWithBlackEyes,
        RewardType.CardPackRarity => DataHub.Instance.Squads.GetRandomCardIcon(reward.SubtypeAsCardRarity),
        _ => null,
    };

    /// <summary>Returns the reward's icon. For a currency, it shows a single coin instead of a heap.</summary>
    public Sprite? GetSingleRewardIcon(RewardData reward) =>
        reward.Type == RewardType.Currency ? iconSettings.GetCurrencySingleIcon(reward.SubtypeAsCurrency) : GetRewardIcon(reward);
}
