using R3;

namespace Brakkel.Meta;

/// The farm's missions, which are new every day. A mission is named by its difficulty, from 0.
public interface IFarmDataService
{
    Observable<Unit> OnMissionsUpdated { get; }
    /// With the difficulty.
    Observable<int> OnMissionCompleted { get; }
    FarmProgressVo DataVo { get; }
    /// Of the mission that is played.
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
    /// Once, when the farm opens while the game runs.
    Observable<Unit> OnFarmAvailable { get; }
}
