using Brakkel.Composition;
using Brakkel.Events;

namespace Brakkel.Battle.Levels;

/// Knows the campaign's order and what was chosen; levels cannot be started yet.
public sealed class LevelService : ILevelService
{
    public LevelService(IAssetServices assetServices, IEventsService eventsService) { }

    public ILevelController? ActiveLevelController => null;
    public string ActiveLevelTheme => CurrentLevelData?.Theme ?? "";
    public CurrentLevelData? CurrentLevelData { get; private set; }

    public int GetAbsoluteLevelForChapter(int chapterIndex, int levelNumber) =>
        chapterIndex == 0 ? levelNumber : levelNumber + DataHub.Instance.Chapter.GetLocationCountInPreviousChapters(chapterIndex - 1);

    public int GetAbsoluteLevelForChapterForAnalytics(int chapterIndex, int currentLevelNumber) => GetAbsoluteLevelForChapter(chapterIndex, currentLevelNumber) + 1;
    public void SetLocation(CurrentLevelData? currentLevelData) => CurrentLevelData = currentLevelData;
    public void StartLevel() { }
    public void FinishLevel(bool isWin) { }
    public void DisposeActiveLevel() { }
    public void PrepareEndlessBattle() { }
}
