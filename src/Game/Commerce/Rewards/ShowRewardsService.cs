using System.Globalization;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;
using RewardInfo = Brakkel.UI.UiViewRewardsPresenter.RewardInfo;

namespace Brakkel.Commerce;

/// Gives rewards, then shows them: one after the other, chests last.
public sealed class ShowRewardsService(
    IChestDataService chestDataService,
    IChestOpening chestRewardPresenter,
    IPlayer player,
    IRewardsPopup rewardsPresenter,
    ICardsDataService cardsDataService,
    ILocalizationProvider localizationProvider,
    IconSettings iconSettings,
    RewardsController rewardsController)
{
    public const string BattlePassLocalizationKey = "BattlePass_PremiumActivated";
    const string NoAdsText = "NO ADS";

    /// Calls back when the last screen has closed; at once where there is nothing to show.
    public void ShowAndApplyRewards(List<RewardData> rewards, Action? onAllRewardedShowed = null)
    {
        var infos = new List<RewardInfo>();
        var chestIds = new List<string>();
        foreach (var reward in rewards)
            if (reward.Type == RewardType.Chest)
                chestIds.AddRange(Enumerable.Repeat(reward.Subtype, reward.Count));
            else
                infos.Add(Give(reward));
        var chests = new Stack<ChestRewardDto>(chestIds.Select(id => CollectChest(id)).OfType<ChestRewardDto>());
        rewardsPresenter.ShowRewards(infos, () => ShowChests(chests, onAllRewardedShowed));
    }

    /// Opens them one after the other, the last first. Their contents were given already.
    public void ShowChests(Stack<ChestRewardDto> chests, Action? onAllShowed = null)
    {
        if (chests.TryPop(out var chest))
            chestRewardPresenter.Open(chest.ChestsData, chest.CardRewards, chest.NewCards, chest.CurrencyRewards, () => ShowChests(chests, onAllShowed));
        else
            onAllShowed?.Invoke();
    }

    /// Whether a card is new can only be told before it is given, and which one comes out of a pack only once it is open.
    RewardInfo Give(RewardData reward)
    {
        var given = reward.Type == RewardType.CardPackRarity ? rewardsController.Unpack(reward) : reward;
        var info = Describe(given, isFromPack: given != reward);
        rewardsController.GiveReward(given);
        return info;
    }

    RewardInfo Describe(RewardData reward, bool isFromPack)
    {
        string count = reward.Count.ToString(CultureInfo.InvariantCulture);
        switch (reward.Type)
        {
            case RewardType.Currency:
                return new() { icon = iconSettings.GetCurrencyIcon(reward.SubtypeAsCurrency), count = count };
            case RewardType.Hero:
                var card = cardsDataService.GetCardInfo(reward.Subtype);
                return new()
                {
                    icon = card.RewardBigIcon,
                    label = card.Name,
                    count = isFromPack ? count : null,
                    rarity = card.Rarity,
                    rarityText = localizationProvider.CardRarity(card.Rarity),
                    isCard = true,
                    isNew = !cardsDataService.HasCard(card.Id),
                };
            case RewardType.BattlePass:
                return new() { icon = iconSettings.BattlePassIcon, label = localizationProvider.Get(BattlePassLocalizationKey), count = "" };
            case RewardType.NoAds:
                return new() { icon = iconSettings.GetNoAdsIcon(), count = NoAdsText };
            default:
                Log.Error("There is no offer Reward Type");
                return default;
        }
    }

    /// Gives what is in it, in the player's own chapter unless another is named; null for a chest that the tables do not know.
    public ChestRewardDto? CollectChest(string chestId, int? chapter = null)
    {
        if (chestDataService.GetChestInfo(chestId) is not { } chest)
        {
            Log.Error($"[ShowRewardsService] There is no chest {chestId}.");
            return null;
        }
        chestDataService.CollectReward(chestId, chapter ?? player.CurrentChapter + 1, out var cards, out var newCards, out var currencies, isAdReward: false);
        return new(chest, cards, newCards, currencies);
    }
}
