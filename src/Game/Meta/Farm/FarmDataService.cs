using System.Globalization;
using Brakkel.Analytics;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Platform;
using Modules.Injection;
using Modules.Platform;
using R3;
using IInitializable = Modules.Injection.IInitializable;

namespace Brakkel.Meta;

public sealed class FarmDataService(SignalBus signalBus, FarmLevelsData farmLevelsData, ITimeProvider timeProvider, IPlayer player, IEventsService events)
    : IFarmDataService, ISetLoadedData, IReset, IInitializable, IDisposable
{
    /// <summary>The local hour at which new missions appear.</summary>
    const int UpdateHour = 10;

    readonly Subject<Unit> onMissionsUpdated = new(), onFarmAvailable = new();
    readonly Subject<int> onMissionCompleted = new();
    readonly SerialDisposable unlockWatch = new();
    readonly WallClockTimer timer = new();

    public Observable<Unit> OnMissionsUpdated => onMissionsUpdated.AsObservable();
    public Observable<int> OnMissionCompleted => onMissionCompleted.AsObservable();
    public Observable<Unit> OnFarmAvailable => onFarmAvailable.AsObservable();
    public FarmProgressVo DataVo { get; private set; } = new();
    public int SelectedDifficulty { get; set; }

    int AbsoluteLevel => player.AbsoluteLevel();

    public void Initialize() => ZqApplicationStateRegister.OnApplicationEnteredBackground += HearVisibility;

    public void Dispose()
    {
        ZqApplicationStateRegister.OnApplicationEnteredBackground -= HearVisibility;
        timer.Stop();
        unlockWatch.Dispose();
    }

    /// <summary>When the game returns from the background, updates missions whose time came in the meantime.</summary>
    void HearVisibility(bool isInBackground)
    {
        if (!isInBackground && IsModeAvailable())
            SetTimer();
    }

    public bool IsModeAvailable() => AbsoluteLevel >= farmLevelsData.ModeUnlockJourney - 1;
    public TimeSpan GetTimeToNextUpdate() => WallClock.Until(WallClock.AtLatest(ref DataVo.NextUpdateTime, Clock.Now.AddDays(1)));

    void Save() => signalBus.Fire<SignalSaveGame>();

    void SetTimer()
    {
        timer.Stop();
        if (GetTimeToNextUpdate() <= TimeSpan.Zero)
            SetNextJourneys();
        else
            timer.Set(GetTimeToNextUpdate, SetNextJourneys);
    }

    /// <summary>Sets the missions of a new day. Days on which nobody played are skipped.</summary>
    void SetNextJourneys()
    {
        var themes = Themes;
        for (int difficulty = 0; difficulty < farmLevelsData.GetDifficultiesCount(); difficulty++)
        {
            var mission = Mission(difficulty);
            AdvanceJourney(mission, difficulty);
            mission.TimesCompleted = 0;
            mission.Theme = themes.RandomObject();
        }
        DataVo.PlayerLocationOnLastUpdate = AbsoluteLevel;
        DataVo.FreeTicketsUsed = DataVo.NewMissionsViewed = false;
        DataVo.VideosWatched = 0;
        DataVo.NextUpdateTime = timeProvider.GetLerpedDayToTargetHours(UpdateHour);
        onMissionsUpdated.OnNext(Unit.Default);
        SetTimer();
        Save();
    }

    List<string> Themes => DataHub.Instance.Chapter.GetThemesInPreviousChapters(player.CurrentChapter);

    void AdvanceJourney(FarmMissionVo mission, int difficulty) =>
        mission.JourneyIndex = mission.JourneyIndex + 1 < farmLevelsData.GetFarmPoolCount(player.CurrentChapter, difficulty) ? mission.JourneyIndex + 1 : 0;

    FarmMissionVo Mission(int difficulty)
    {
        if (!DataVo.CurrentMissions.TryGetValue(difficulty, out var mission))
            DataVo.CurrentMissions[difficulty] = mission = new();
        return mission;
    }

    public int GetCurrentJourney(int difficulty) => Mission(difficulty).JourneyIndex;
    public int GetMissionTimesCompleted(int difficulty) => Mission(difficulty).TimesCompleted;
    public string GetMissionTheme(int difficulty) => Mission(difficulty).Theme ?? "";

    public void SetCurrentJourneyCompleted()
    {
        var mission = Mission(SelectedDifficulty);
        mission.TimesCompleted++;
        AdvanceJourney(mission, SelectedDifficulty);
        events.Tell(CustomEventName.FarmMissionComplete, new() { [CustomEventParamsName.FarmMissionId] = SelectedDifficulty.ToString(CultureInfo.InvariantCulture) });
        Save();
        onMissionCompleted.OnNext(SelectedDifficulty);
    }

    public void SetAutoBattleEnabled(int difficulty, bool isEnabled)
    {
        if (!DataVo.CurrentMissions.TryGetValue(difficulty, out var mission))
            return;
        mission.AutoBattleEnabled = isEnabled;
        Save();
    }

    public void SetTicketsUsed() => DataVo.FreeTicketsUsed = true;
    public void VideoWatched() => DataVo.VideosWatched++;

    public void SetNewMissionsViewed()
    {
        DataVo.NewMissionsViewed = true;
        Save();
    }

    public FarmProgressVo CreateDefaultData() => new()
    {
        NextUpdateTime = timeProvider.GetLerpedDayToTargetHours(UpdateHour),
        CurrentMissions = Enumerable.Range(0, farmLevelsData.GetDifficultiesCount()).ToDictionary(static d => d, _ => new FarmMissionVo { Theme = Themes.RandomObject() }),
    };

    public void SetLoadedData(GameDataVo gameData, bool useDefaultData)
    {
        DataVo = gameData.FarmVo ??= CreateDefaultData();
        timer.Stop();
        unlockWatch.Disposable = null;
        if (IsModeAvailable())
            SetTimer();
        else
            unlockWatch.Disposable = player.OnUpdateModel.Where(_ => IsModeAvailable()).Take(1).Subscribe(_ => Open());
    }

    void Open()
    {
        DataVo = CreateDefaultData();
        SetTimer();
        DataVo.PlayerLocationOnLastUpdate = AbsoluteLevel;
        onFarmAvailable.OnNext(Unit.Default);
    }

    public void Collect(GameDataVo gameData) => gameData.FarmVo = DataVo;

    /// <summary>Updates the missions after this time, for the developer menu.</summary>
    public void SetUpdateDebugTimer(float seconds) => timer.Set(seconds, SetNextJourneys);

    public void Reset()
    {
        DataVo = CreateDefaultData();
        SetTimer();
    }
}
