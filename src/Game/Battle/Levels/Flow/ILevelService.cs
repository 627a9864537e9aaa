namespace Brakkel.Battle.Levels;

/// Leads from a level's first room to its end.
public interface ILevelService
{
    /// Counted through all chapters, from 0.
    int GetAbsoluteLevelForChapter(int chapterIndex, int levelNumber);
    /// From 1.
    int GetAbsoluteLevelForChapterForAnalytics(int chapterIndex, int currentLevelNumber);
    /// Null between levels.
    ILevelController? ActiveLevelController { get; }
    string ActiveLevelTheme { get; }
    /// What to play next; without one, where the player stands in the campaign.
    void SetLocation(CurrentLevelData? currentLevelData);
    /// Starts the level, or its next room.
    void StartLevel();
    void FinishLevel(bool isWin);
    /// Won, or lost until a revive: there is nothing more to choose, and nothing to pause.
    bool IsLevelOver { get; }
    void DisposeActiveLevel();
    /// Chooses where the player fights once all chapters are done.
    void PrepareEndlessBattle();
    CurrentLevelData? CurrentLevelData { get; }
}
