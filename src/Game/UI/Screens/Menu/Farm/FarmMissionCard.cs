using Brakkel.Battle.Characters;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// <summary>The card of one mission on the farm page, with today's requirements and rewards. The number of the card is its difficulty.</summary>
sealed class FarmMissionCard
{
    readonly UiViewFarmMission view;
    readonly IFarmDataService farmDataService;
    readonly FarmLevelsData farmLevelsData;
    readonly HeroGroupPowerService heroGroupPowerService;
    readonly ILocalizationProvider localizationProvider;
    readonly RewardIconsService rewardIcons;
    readonly IPlayer player;
    readonly IHeroesGroupService heroesGroup;

    public FarmMissionCard(
        UiViewFarmMission view, int difficulty, Action<FarmMissionCard> battleClick, CompositeDisposable disposables,
        IFarmDataService farmDataService, FarmLevelsData farmLevelsData, HeroGroupPowerService heroGroupPowerService, ILocalizationProvider localizationProvider,
        RewardIconsService rewardIcons, IPlayer player, IHeroesGroupService heroesGroup)
    {
        (this.view, view.Index, this.farmDataService, this.farmLevelsData, this.heroGroupPowerService) = (view, difficulty, farmDataService, farmLevelsData, heroGroupPowerService);
        (this.localizationProvider, this.rewardIcons, this.player, this.heroesGroup) = (localizationProvider, rewardIcons, player, heroesGroup);
        AutoBattle = new(view.AutoBattle, view.AutoBattleLocked, localizationProvider, AutoBattleToggleClick, disposables);
        view.BattleButton.Clicked.Subscribe(_ => battleClick(this)).AddTo(disposables);
    }

    public AutoBattleChoice AutoBattle { get; }
    public int Difficulty => view.Index;
    /// <summary>The price of the mission in tickets.</summary>
    public int Price => farmLevelsData.GetFarmLevelPrice(Difficulty, AutoBattle.IsOn);
    /// <summary>The parameters of the mission, or null when the data has none for the player's progress.</summary>
    public DifficultyParameters? Parameters => farmLevelsData.GetDifficultyParameters(Difficulty, farmDataService.DataVo.PlayerLocationOnLastUpdate);
    public Location? Journey => farmLevelsData.GetFarmJourney(player.CurrentChapter, Difficulty, farmDataService.GetCurrentJourney(Difficulty));
    public bool IsComplete => farmLevelsData.DailyAttemptsEnabled && farmDataService.GetMissionTimesCompleted(Difficulty) >= farmLevelsData.GetFarmLevelCompletionsCount(Difficulty);

    void AutoBattleToggleClick()
    {
        farmDataService.SetAutoBattleEnabled(Difficulty, AutoBattle.IsOn);
        view.Tickets.Text = $"{Price}";
    }

    public void InitializeItem()
    {
        bool isComplete = IsComplete;
        view.Title.Text = localizationProvider.Get($"FarmMissionTitle_{Difficulty}");
        view.Competed.SceneObject.IsActive = isComplete;
        view.CanvasGroup.Alpha = isComplete ? 0.5f : 1;
        view.BattleButton.IsInteractable = !isComplete && heroesGroup.Deck.Count > 0;
        ShowAttempts();
        ShowPower(Parameters?.RecommendedPower ?? 0);
        view.Tickets.Text = $"{Price}";
        view.Rewards.SceneObject.IsActive = !isComplete;
        ShowRewards(Parameters?.Rewards ?? []);
        view.Factions.ShowFactions(Journey?.EnemyFactions ?? []);
    }

    void ShowAttempts()
    {
        view.Attempts.Clear();
        if (!farmLevelsData.DailyAttemptsEnabled)
            return;
        int allowed = farmLevelsData.GetFarmLevelCompletionsCount(Difficulty), left = allowed - farmDataService.GetMissionTimesCompleted(Difficulty);
        for (int i = 0; i < allowed; i++)
            ((UiViewAttemptIcon)view.Attempts.AddItem()).Active.IsActive = i < left;
    }

    void ShowPower(int recommended)
    {
        int power = heroGroupPowerService.GetGroupPower();
        bool isStrong = power >= recommended;
        var mission = farmDataService.DataVo.CurrentMissions.GetValueOrDefault(Difficulty);
        if (!isStrong && mission is not null)
            mission.AutoBattleEnabled = false;
        AutoBattle.IsOn = mission is { AutoBattleEnabled: true };
        AutoBattle.Show(isStrong, farmLevelsData.AutoBattleEnabled, recommended);
        view.Power.Text = $"{recommended}";
        view.GroupPower.Set(power, recommended, heroGroupPowerService.SelectMissionDangerType(recommended));
    }

    void ShowRewards(List<RewardData> rewards)
    {
        view.Rewards.Clear();
        foreach (var reward in rewards)
        {
            var item = (UiMissionRewardItemView)view.Rewards.AddItem();
            item.IconReward = rewardIcons.GetSingleRewardIcon(reward);
            item.CountReward = reward.Type is RewardType.Spell or RewardType.Chest ? "" : $"{reward.Count}";
        }
    }
}
