namespace Brakkel.Battle.Levels;

/// <summary>Controls a level from its first room to its end.</summary>
public interface ILevelService
{
    /// <summary>Returns the number of a level across all chapters, starting at 0.</summary>
    int GetAbsoluteLevelForChapter(int chapterIndex, int levelNumber);
    /// <summary>Returns the number of a level across all chapters, starting at 1.</summary>
    int GetAbsoluteLevelForChapterForAnalytics(int chapterIndex, int currentLevelNumber);
    /// <summary>The level in the scene, or null between levels.</summary>
    ILevelController? ActiveLevelController { get; }
    string ActiveLevelTheme { get; }
    /// <summary>Sets the next level to play. With null, this is the player's next campaign level.</summary>
    void SetLocation(CurrentLevelData? currentLevelData);
    /// <summary>Starts the level, or its next room.</summary>
    void StartLevel();
    void FinishLevel(bool isWin);
    /// <summary>Whether the level has been won or lost, so that nothing can be chosen or paused any more. A revive sets it back to false.</summary>
    bool IsLevelOver { get; }
    void DisposeActiveLevel();
    /// <summary>Chooses a random level for the next endless battle. These are played when all chapters are complete.</summary>
    void PrepareEndlessBattle();
    CurrentLevelData? CurrentLevelData { get; }
}
