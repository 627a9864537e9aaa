using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Commerce;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Events;
using Brakkel.Modes;
using Brakkel.Sound;
using Brakkel.UI;
using Modules.General.Abstraction;
using Modules.Injection;
using R3;

namespace Brakkel.Meta;

/// Gives what a finished level has earned, and shows how it ended. It hears of the end before the player moves on to the next level.
public sealed class RewardLevelFinishService(
    IChestDataService chestDataService,
    UiSchemeInGame uiSchemeInGame,
    TutorialService tutorialService,
    RewardsController rewardsController,
    RewardGiver rewardGiver,
    ShowRewardsService showRewardsService,
    SignalBus signalBus,
    IStateChangeController states,
    ISoundService soundService,
    IEventsService events) : IBattleListener, IDisposable
{
    const string ResultAdvert = "result_interstitial", WinSound = "popup_level_complete", LoseSound = "lose_failed";

    /// Picked up in this level.
    readonly Dictionary<ECurrencyType, CurrencyVo> currencyReceivedInGame = [];
    readonly CompositeDisposable disposables = [];

    public void Listen()
    {
        events.LevelEvents.LevelFinished.Subscribe(Finish).AddTo(disposables);
        events.LevelEvents.OnLevelExit.Subscribe(_ => currencyReceivedInGame.Clear()).AddTo(disposables);
        events.PlayerEvents.OnLootCurrencyReceivedInGame.Subscribe(AddLoot).AddTo(disposables);
    }

    public void Dispose() => disposables.Dispose();

    void AddLoot(LootCurrencyInfo loot)
    {
        if (currencyReceivedInGame.TryGetValue(loot.ECurrencyType, out var known))
            known.Amount += loot.Value;
        else
            currencyReceivedInGame.Add(loot.ECurrencyType, new(loot.ECurrencyType, loot.Value));
    }

    /// A lost lesson is simply tried again.
    void Finish(LevelCompleteData result)
    {
        if (result.IsWin || !tutorialService.IsGameplayTutorialActive())
            ApplyRewardsCompleteLocation(result);
        currencyReceivedInGame.Clear();
    }

    void ApplyRewardsCompleteLocation(LevelCompleteData result)
    {
        var level = result.CurrentLevelData;
        var award = result.IsWin ? Earn(level) : new([], [], [], []);
        bool isFarm = level.LevelType == LevelType.Farm;
        var given = ApplyCollectedRewards(award, opensChests: isFarm);
        if (isFarm && result.IsWin)
            ShowRewardsForFarmMode(given, level.FarmRewards ?? [], level.IsAutoFarm);
        if (!level.IsAutoFarm)
            ShowResultWindows(result, award);
    }

    ReceivedAwardDto Earn(CurrentLevelData level)
    {
        var award = level.LevelType switch
        {
            LevelType.Event => new([new(ECurrencyType.EventCups, level.EventRewardCups)], [], [], []),
            LevelType.Farm => CollectRewardForFarmLocation(level),
            _ => CollectRewardForCampaign(level.Location),
        };
        CollapseCurrencyRewardToOneItem(award.RewardsCurrency);
        return award;
    }

    ReceivedAwardDto CollectRewardForCampaign(Location location)
    {
        var squads = location.GetRewardsSquadWin();
        foreach (var pack in location.GetPacksWin())
            if (rewardsController.GetAvailableCardsByRarity(pack.rarity).RandomObject() is { } card)
                squads.Add(new() { squadType = card.Id, Count = pack.count });
        var chests = GetAvailableRewardChests(location.GetRewardsChestsWin());
        chests.ForEach(chest => chestDataService.AddChest(chest.Id));
        return new(location.GetRewardsWin(), chests, squads, []);
    }

    /// One free slot takes them all.
    List<ChestsTypeItem> GetAvailableRewardChests(List<ChestsTypeItem> chests) => chestDataService.CanAddChest() ? chests : [];

    ReceivedAwardDto CollectRewardForFarmLocation(CurrentLevelData level)
    {
        List<RewardData> rewards = [.. level.FarmRewards ?? []];
        rewardsController.UnpackRandomPacks(rewards);
        var award = new ReceivedAwardDto([], [], [], []);
        foreach (var reward in rewards)
            switch (reward.Type)
            {
                case RewardType.Currency: award.RewardsCurrency.Add(new(reward.SubtypeAsCurrency, reward.Count)); break;
                case RewardType.Hero: award.RewardsSquads.Add(new() { squadType = reward.Subtype, Count = reward.Count }); break;
                case RewardType.Spell: award.RewardsSpells.Add(new() { spellType = reward.Subtype, Count = reward.Count }); break;
                case RewardType.Chest: award.RewardsChests.Add(new() { Id = reward.Subtype }); break;
            }
        return award;
    }

    /// At last the coins fly to where they are counted. After a battle the victory screen shows all but the chests; an offer may follow it.
    void ShowRewardsForFarmMode(GivenRewards given, List<RewardData> rewards, bool isAutoFarm)
    {
        if (isAutoFarm)
            showRewardsService.Show(given, LetFly);
        else
            states.OnEnterState.Where(static state => state == EGameState.InMenu).Take(1)
                .Subscribe(_ => showRewardsService.Show(given with { Things = [] }, LetFly)).AddTo(disposables);

        void LetFly() => signalBus.LetFly(rewards);
    }

    void CollapseCurrencyRewardToOneItem(List<CurrencyVo> currencies)
    {
        foreach (var loot in currencyReceivedInGame.Values)
            if (currencies.Find(c => c.Type == loot.Type) is { } earned)
                earned.Amount += loot.Amount;
            else
                currencies.Add(loot);
    }

    /// The chests of a mission need no slot: they are opened at once.
    GivenRewards ApplyCollectedRewards(ReceivedAwardDto award, bool opensChests) => rewardGiver.GiveFree(
    [
        .. award.RewardsCurrency.Select(c => rewardsController.CreateCurrencyReward(c.Type, c.Amount)),
        .. award.RewardsSquads.Select(s => rewardsController.CreateCardReward(s.squadType, s.Count)),
        .. award.RewardsSpells.Select(s => rewardsController.CreateCardReward(s.spellType, s.Count)),
        .. award.RewardsChests.Where(_ => opensChests).Select(static c => RewardGiver.OneChest(c.Id)),
    ]);

    void ShowResultWindows(LevelCompleteData result, ReceivedAwardDto award)
    {
        uiSchemeInGame.HidePresenter<UiViewsIngameMainPresenter>();
        var type = result.CurrentLevelData.LevelType;
        if (type == LevelType.Event)
            uiSchemeInGame.GetPresenter<UiViewsIngameResultEventPresenter>().Open(award, result.IsWin);
        else
            Services.GetRequiredService<IAdvertisingManager>().TryShowAdByModule(AdModule.Interstitial, ResultAdvert, _ =>
            {
                if (result.IsWin)
                    uiSchemeInGame.GetPresenter<UiViewsIngameResultWinPresenter>().Open(award, type);
                else
                    uiSchemeInGame.GetPresenter<UiViewsIngameResultLosePresenter>().Open(award);
            });
        soundService.PlaySound(result.IsWin ? WinSound : LoseSound, Vector3.Zero, showErrorIfNameIsNullOrEmpty: true);
    }
}
