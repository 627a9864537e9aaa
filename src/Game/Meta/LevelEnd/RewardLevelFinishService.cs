using System.Numerics;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Events;
using Brakkel.Modes;
using Brakkel.UI;
using Modules.General.Abstraction;
using R3;

namespace Brakkel.Meta;

/// Gives what a finished level has earned, and shows how it ended. It hears of the end before the player moves on to the next level.
public sealed class RewardLevelFinishService(
    IChestDataService chestDataService,
    UiSchemeInGame uiSchemeInGame,
    TutorialService tutorialService,
    RewardsController rewardsController,
    IRewardsPopup rewardsPopup,
    IChestOpening chestOpening,
    SignalBus signalBus,
    IStateChangeController states,
    IPlayer player) : IBattleListener, IDisposable
{
    const string ResultAdvert = "result_interstitial", WinSound = "popup_level_complete", LoseSound = "lose_failed";

    /// Picked up in this level.
    readonly Dictionary<ECurrencyType, CurrencyVo> currencyReceivedInGame = [];
    readonly CompositeDisposable disposables = [];

    public void Listen()
    {
        var events = ServicesHub.Instance.EventsService;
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
        var award = result.IsWin ? Earn(result.CurrentLevelData) : new([], [], [], []);
        ApplyCollectedRewards(award);
        if (!result.CurrentLevelData.IsAutoFarm)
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

    /// The chests of a mission need no slot: they are opened at once.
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
        var chestsToShow = award.RewardsChests.ConvertAll(chest =>
        {
            chestDataService.CollectReward(chest.Id, player.CurrentChapter + 1, out var cardRewards, out var newCards, out var currencyRewards, isAdReward: false);
            return new ChestsInfoToShow(chest.Id, cardRewards, newCards, currencyRewards);
        });
        if (level.IsAutoFarm)
            ShowRewardsForFarmMode(rewards, chestsToShow, chestsOnly: false);
        else
            // An offer may follow the victory screen.
            states.OnEnterState.Where(static state => state == EGameState.InMenu).Take(1)
                .Subscribe(_ => ShowRewardsForFarmMode(rewards, chestsToShow, chestsOnly: true)).AddTo(disposables);
        return award;
    }

    /// The rewards, unless the victory screen has shown them, then each chest, and at last the coins fly to where they are counted.
    void ShowRewardsForFarmMode(List<RewardData> rewards, List<ChestsInfoToShow> chests, bool chestsOnly)
    {
        if (chestsOnly)
            OpenChest(0);
        else
            rewardsPopup.ShowRewards(rewards, () => OpenChest(0));

        void OpenChest(int next)
        {
            if (next < chests.Count)
            {
                var chest = chests[next];
                chestOpening.Open(chestDataService.GetChestInfo(chest.id)!, chest.cardRewards, chest.newCards, chest.currencyRewards, () => OpenChest(next + 1));
                return;
            }
            signalBus.LetFly(rewards);
        }
    }

    void CollapseCurrencyRewardToOneItem(List<CurrencyVo> currencies)
    {
        foreach (var loot in currencyReceivedInGame.Values)
            if (currencies.Find(c => c.Type == loot.Type) is { } earned)
                earned.Amount += loot.Amount;
            else
                currencies.Add(loot);
    }

    /// The chests have been dealt with.
    void ApplyCollectedRewards(ReceivedAwardDto award)
    {
        rewardsController.GiveCurrencysRewards(award.RewardsCurrency);
        foreach (var squad in award.RewardsSquads)
            rewardsController.GiveReward(rewardsController.CreateCardReward(squad.squadType, squad.Count));
        foreach (var spell in award.RewardsSpells)
            rewardsController.GiveReward(rewardsController.CreateCardReward(spell.spellType, spell.Count));
    }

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
        ServicesHub.Instance.SoundService.PlaySound(result.IsWin ? WinSound : LoseSound, Vector3.Zero, showErrorIfNameIsNullOrEmpty: true);
    }
}
