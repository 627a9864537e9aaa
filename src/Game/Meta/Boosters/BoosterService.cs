using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Modules.Injection;
using R3;

namespace Brakkel.Meta;

/// <summary>Manages the boosters that the player has, and their use in battle. No screen offers them yet.</summary>
public sealed class BoosterService(
    IPlayerResourceService playerResourceService,
    SignalBus signalBus,
    IPlayer player,
    DiContainer sceneContext,
    IStateChangeController stateChangeController,
    IEventsService eventsService) : ISetLoadedData, IBattleListener, IDisposable
{
    const float PeriodUpdateCooldownBooster = 0.1f;

    readonly Subject<BoosterVo> boosterBought = new();
    readonly BoosterData boosterData = DataHub.Instance.BoosterData;
    readonly Dictionary<string, int> boostersUseCountInLocation = [];
    /// <summary>The seconds that are left until each booster can be used again.</summary>
    readonly Dictionary<string, float> boosterCooldown = [];
    readonly List<string> removingCooldownBoosters = [];
    readonly CompositeDisposable disposables = [];

    public BoosterCollectionVo BoosterCollectionVo { get; set; } = new();
    /// <summary>Raised when the player has received or bought a booster.</summary>
    public Observable<BoosterVo> BoosterBought => boosterBought.AsObservable();

    int AbsoluteLevel => player.AbsoluteLevel();

    public void Listen()
    {
        eventsService.LevelEvents.LevelStarted.Subscribe(_ => boostersUseCountInLocation.Clear()).AddTo(disposables);
        eventsService.LevelEvents.LevelFinished.Where(IsUnlocking).Take(1)
            .Subscribe(_ => boosterData.BoosterInfos.ForEach(info => AddBooster(info.Id, 1))).AddTo(disposables);
        stateChangeController.OnExitState.Where(static state => state == EGameState.InGame).Subscribe(_ => RemoveCooldown()).AddTo(disposables);
        Streams.Interval(PeriodUpdateCooldownBooster).Subscribe(_ => UpdateCooldown()).AddTo(disposables);
    }

    public void Dispose() => disposables.Dispose();

    /// <summary>Whether this win unlocks the boosters. At this moment the player's progress still points to the level that was won.</summary>
    bool IsUnlocking(LevelCompleteData result) =>
        result is { IsWin: true, CurrentLevelData.LevelType: LevelType.Campaign } && AbsoluteLevel == boosterData.BoosterActiveLevel;

    public bool IsBoosterActive() => boosterData.BoosterActiveLevel < AbsoluteLevel;
    public BoosterInfo GetBoosterInfoById(string boosterId) => boosterData.GetBoosterById(boosterId);
    public List<BoosterInfo> GetAllBoosterInfo() => boosterData.BoosterInfos;
    public Sprite? GetRewardIcon(string boosterId) => GetBoosterInfoById(boosterId).Icon;
    public BoosterVo? GetBoosterVo(string boosterId) => BoosterCollectionVo.BoosterVos.Find(b => b.BoosterId == boosterId);
    public bool CanUseBooster(string boosterId) => GetBoosterVo(boosterId) is { CountBoosters: > 0 };

    public bool CanBuyBooster(string boosterId, out int lackAmount)
    {
        bool canBuy = playerResourceService.HasResources(ECurrencyType.Hard, GetBoosterInfoById(boosterId).Price, out lackAmount);
        if (canBuy)
            lackAmount = 0;
        return canBuy;
    }

    /// <summary>Buys a booster. The caller must have checked that the player can pay.</summary>
    public void BuyBooster(string boosterId)
    {
        var info = GetBoosterInfoById(boosterId);
        AddBooster(boosterId, info.AmountBooster);
        playerResourceService.RemoveCurrency(ECurrencyType.Hard, info.Price);
    }

    public void AddBooster(string boosterId, int count)
    {
        var owned = GetBoosterVo(boosterId);
        if (owned is null)
            BoosterCollectionVo.BoosterVos.Add(owned = new(boosterId, 0));
        owned.CountBoosters += count;
        boosterBought.OnNext(owned);
        signalBus.Fire<SignalSaveGame>();
    }

    /// <summary>Uses a booster, unless it is cooling down. The caller must have checked the limit per level.</summary>
    public void UseBooster(BoosterVo owned)
    {
        if (owned.CountBoosters < 1)
        {
            Log.Error("There are no booster");
            return;
        }
        string id = owned.BoosterId;
        if (IsBoosterInCoolDown(id))
        {
            Log.Error("Booster in Cooldown");
            return;
        }
        owned.CountBoosters--;
        var info = GetBoosterInfoById(id);
        var booster = info.Booster!.Copy();
        sceneContext.Inject(booster);
        if (info.HasCooldown)
            StartCooldown(info);
        booster.Use();
        eventsService.BoosterEvents.UseBooster(id);
        boostersUseCountInLocation[id] = boostersUseCountInLocation.GetValueOrDefault(id) + 1;
        signalBus.Fire<SignalSaveGame>();
    }

    void StartCooldown(BoosterInfo info)
    {
        boosterCooldown[info.Id] = info.CooldownTime;
        eventsService.BoosterEvents.StartCooldownBooster(new(info.Id, (float)Clock.Time + info.CooldownTime + 1));
    }

    void UpdateCooldown()
    {
        removingCooldownBoosters.Clear();
        foreach (string id in boosterCooldown.Keys.ToArray())
            if ((boosterCooldown[id] -= PeriodUpdateCooldownBooster) <= 0)
                removingCooldownBoosters.Add(id);
        foreach (string id in removingCooldownBoosters)
        {
            boosterCooldown.Remove(id);
            eventsService.BoosterEvents.CooldownExpired(id);
        }
    }

    public bool IsBoosterInCoolDown(string boosterId) => boosterCooldown.ContainsKey(boosterId);
    public bool IsBoostUseLimitReached(string boosterId) => boostersUseCountInLocation.TryGetValue(boosterId, out int uses) && uses >= GetBoosterInfoById(boosterId).Limit;
    public void RemoveCooldown() => boosterCooldown.Clear();

    public void SetLoadedData(GameDataVo gameData, bool useDefaultData) => BoosterCollectionVo = gameData.BoosterCollectionVo ??= new();
    public void Collect(GameDataVo gameData) => gameData.BoosterCollectionVo = BoosterCollectionVo;
}
