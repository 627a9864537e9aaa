using R3;

namespace Brakkel.Meta;

/// <summary>Manages the farm's missions, which are new every day. A mission is identified by its difficulty, counted from 0.</summary>
public interface IFarmDataService
{
    Observable<Unit> OnMissionsUpdated { get; }
    /// <summary>Raised with the difficulty of the mission.</summary>
    Observable<int> OnMissionCompleted { get; }
    FarmProgressVo DataVo { get; }
    /// <summary>The difficulty of the mission that is being played.</summary>
    int SelectedDifficulty { set; get; }

    FarmProgressVo CreateDefaultData();
    void SetCurrentJourneyCompleted();
    void SetAutoBattleEnabled(int difficulty, bool isEnabled);
    void SetTicketsUsed();
    bool IsModeAvailable();
    void SetNewMissionsViewed();
    void VideoWatched();
    int GetCurrentJourney(int difficulty);
    int GetMissionTimesCompleted(int difficulty);
    string GetMissionTheme(int difficulty);
    TimeSpan GetTimeToNextUpdate();
    /// <summary>Raised once, when the farm becomes available while the game is running.</summary>
    Observable<Unit> OnFarmAvailable { get; }
}
