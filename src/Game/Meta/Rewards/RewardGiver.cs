using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Meta;

/// The one way to give the player something, whatever it is and wherever it comes from. Giving comes first and takes no time;
/// whoever wants it seen shows the answer afterwards. What is taken for it, and the mark that it was given, belong to the same frame.
public sealed class RewardGiver(RewardsController rewardsController, IChestDataService chestDataService, ICardsDataService cardsDataService, IPlayerResourceService playerResourceService)
{
    /// Chapters count from 1. Without one, chests hold what belongs to the player's present chapter.
    public GivenRewards Give(IEnumerable<RewardData> rewards, int? chapter = null)
    {
        var given = new GivenRewards([], []);
        foreach (var reward in rewards)
            if (reward.Type != RewardType.Chest)
                given.Things.Add(GiveThing(reward));
            else
                for (int i = 0; i < reward.Count; i++)
                    if (GiveChest(reward.Subtype, chapter) is { } chest)
                        given.Chests.Add(chest);
        return given;
    }

    public static RewardData OneChest(string chestId) => new() { Type = RewardType.Chest, Subtype = chestId, Count = 1 };

    /// Where a reward of chests means one of them, whatever its count.
    public static RewardData OneChest(RewardData reward) => reward.Type == RewardType.Chest ? OneChest(reward.Subtype) : reward;

    public GivenRewards Give(RewardData reward) => Give([reward]);
    public GivenRewards Give(ECurrencyType type, int count) => Give(rewardsController.CreateCurrencyReward(type, count));

    /// For what the player has paid nothing for, neither money, gems nor an advert: of tickets he takes no more than he can hold.
    public GivenRewards GiveFree(IEnumerable<RewardData> rewards, int? chapter = null) => Give(rewards.Select(Fit).Where(static r => r.Count > 0), chapter);

    public GivenRewards GiveFree(ECurrencyType type, int count) => GiveFree([rewardsController.CreateCurrencyReward(type, count)]);

    RewardData Fit(RewardData reward) =>
        reward.Type == RewardType.Currency && playerResourceService.GetRoom(reward.SubtypeAsCurrency) is var room && room < reward.Count
            ? rewardsController.CreateCurrencyReward(reward.SubtypeAsCurrency, room) : reward;

    /// Whether a card is new can only be told before it is given, and which one comes out of a pack only once it is open.
    GivenReward GiveThing(RewardData reward)
    {
        var thing = reward.Type == RewardType.CardPackRarity ? rewardsController.Unpack(reward) : reward;
        bool isNew = thing.Type is RewardType.Hero or RewardType.Spell && !cardsDataService.HasCard(thing.Subtype);
        rewardsController.GiveReward(thing);
        return new(thing, isNew);
    }

    /// Null, with nothing given, for a chest that the tables do not know.
    ChestRewardDto? GiveChest(string chestId, int? chapter, bool isAdReward = false)
    {
        if (chestDataService.GetChestInfo(chestId) is not { } chest)
        {
            Log.Error($"[RewardGiver] There is no chest {chestId}.");
            return null;
        }
        chestDataService.CollectReward(chestId, chapter ?? ChestVo.ChapterNotSet, out var cards, out var newCards, out var currencies, isAdReward);
        return new(chest, cards, newCards, currencies);
    }

    /// The chest that is filled by watching adverts holds more.
    public GivenRewards GiveAdChest(string chestId) => new([], GiveChest(chestId, chapter: null, isAdReward: true) is { } chest ? [chest] : []);

    /// Opens a chest that waited in its slot.
    public GivenRewards OpenSlot(Guid guid)
    {
        var chest = chestDataService.GetChestInfo(chestDataService.GetChestVoByGuid(guid)!.Id)!;
        chestDataService.Collect(guid, out var cards, out var newCards, out var currencies);
        return new([], [new(chest, cards, newCards, currencies)]);
    }
}
