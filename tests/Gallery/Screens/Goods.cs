using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>Words and pictures of the game's goods, for views that show them.</summary>
static class Goods
{
    public static IconSettings Icons => Assets.Load<IconSettings>("Data/Ui/Data_Icons")!;
    public static Sprite Coin => Icon("coin");
    public static Sprite Gem => Icon("gem");

    public static Sprite Icon(string name) => Art("icon/" + name);
    public static Sprite Art(string path) => Assets.Load<Sprite>("Art/" + path)!;
    public static string Text(string key, params object[] args) => args.Length == 0 ? ScreenTexts.Of(key) : string.Format(ScreenTexts.Of(key), args);

    public static RewardData Reward(string name, int count) => RewardData.Create(name, count)!;
    public static Sprite? IconOf(RewardData reward) => new RewardIconsService(Icons).GetRewardIcon(reward);
    public static SquadCard Hero(string id) => DataHub.Instance.Squads.GetCardById(id)!;
    public static ChestInfo Chest(string id) => DataHub.Instance.Chests.GetChestInfoById(id)!;

    public static void ShowPrizes(CollectionRewardItemView list, params RewardData[] rewards)
    {
        list.Clear();
        foreach (var reward in rewards)
        {
            var item = list.AddItem();
            (item.IconReward, item.CountReward) = (IconOf(reward), $"{reward.Count}");
        }
    }

    public static void ShowPrizes(OfferRewardItemCollection list, IEnumerable<RewardData> rewards)
    {
        list.Clear();
        foreach (var reward in rewards)
        {
            var item = list.AddItem();
            if (reward.Type == RewardType.Chest)
                item.ApplyChestRewardToView(Chest(reward.Subtype), reward.Count);
            else if (reward.Type == RewardType.Currency)
                item.ApplyCurrencyRewardToView(Icons.GetCurrencyShopIcon(reward.SubtypeAsCurrency), reward.Count);
            else
                item.ApplyHeroRewardToView(IconOf(reward), reward.Count);
        }
    }

    /// <summary>Shows how many cards of each rarity a chest promises.</summary>
    public static void ShowCards(Dictionary<CardRarity, UiViewCardRarityAmount> amounts, params int[] counts)
    {
        foreach (var (rarity, amount) in amounts)
        {
            int count = counts.ElementAtOrDefault((int)rarity - 1);
            amount.Show(count > 0);
            amount.CardAmount.Text = $"{count}";
        }
    }
}
