using System.Globalization;
using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Meta;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaLevelSelection : IUaLevelSelection, IWidgetsCreator
{
    readonly Subject<Unit> onTutorialSkipped = new(), onGameplayTutorialSkipped = new();
    LocationsData? selectedLocation;
    Location? selectedJorney;
    int selectedRoomIndex = -1;

#pragma warning disable CS0067 // Nobody tells of it; a chosen level starts like any other.
    public event Action<CurrentLevelData>? OnLevelStarted;
#pragma warning restore CS0067

    public Location? SelectedJorney => selectedJorney;
    public int SelectedRoomIndex => selectedRoomIndex;
    public bool WasLevelSelected { get; set; }
    public bool IsGroupSelectionForced { get; set; }
    public Observable<Unit> OnTutorialSkipped => onTutorialSkipped.AsObservable();
    public Observable<Unit> OnGameplayTutorialSkipped => onGameplayTutorialSkipped.AsObservable();

    public void SkipTutorial() => onTutorialSkipped.OnNext(Unit.Default);
    public void SkipGameplayTutorial() => onGameplayTutorialSkipped.OnNext(Unit.Default);

    public void CreateWidgets(DevContent devContent, int tabIndex)
    {
        devContent.defaultTabIndex = tabIndex;
        devContent.AddHeading("Уровень");
        devContent.AddButton("Пройти комнату", FinishRoom);
        devContent.AddButton("Выиграть уровень", WinLevel);
        devContent.AddButton("Проиграть уровень", static () => FinishLevel(false));
        devContent.AddButton("Закончить туториал", SkipTutorial);
        devContent.AddButton("Выиграть до последнего уровня", WinUpToLastLevel);
        devContent.AddHeading("Выбор уровня");
        var chapters = Chapters.GetAdventureLocations;
        var chapter = devContent.AddChoice("Локация", chapters.Select(c => c.Name));
        var journey = devContent.AddChoice("Приключение", []);
        var room = devContent.AddChoice("Комната", []);
        devContent.AddButton("Запуск", OnStartLevelClicked);
        chapter.onIndexChange = OnLocationSelected;
        journey.onIndexChange = OnJorneySelected;
        room.onIndexChange = index => selectedRoomIndex = index;
        OnLocationSelected(0);
        OnJorneySelected(0);
        selectedRoomIndex = 0;

        var levelEvents = ServicesHub.Instance.EventsService.LevelEvents;
        levelEvents.LevelFinished.Subscribe(_ => IsGroupSelectionForced = false);
        levelEvents.OnLevelExit.Subscribe(_ => IsGroupSelectionForced = false);

        void OnLocationSelected(int index)
        {
            selectedLocation = chapters[index];
            journey.Options = [.. selectedLocation.Locations.Select(l => l.Name)];
        }

        void OnJorneySelected(int index)
        {
            selectedJorney = selectedLocation!.Locations[index];
            room.Options = [.. Enumerable.Range(1, selectedJorney.LevelsCount).Select(n => n.ToString(CultureInfo.InvariantCulture))];
        }
    }

    static ChapterData Chapters => DataHub.Instance.Chapter;
    static IPlayer Player => ServicesHub.Instance.Player;

    static void FinishRoom()
    {
        if (!RunningGame.IsInBattle("The room cannot be completed. Please check if the option is used in battle."))
            return;
        ServicesHub.Instance.EventsService.CharacterEvents.AllEnemiesKilled();
        ServicesHub.Instance.EventsService.LevelEvents.ArcEntered();
    }

    void WinLevel()
    {
        FinishLevel(true);
        SkipGameplayTutorial();
    }

    /// Ends the running level, or the one that would come next.
    static void FinishLevel(bool isWin)
    {
        var mission = DataHub.Instance.TrialMissionDatas.FindMissionByLocationIndex(Player.CurrentLevel, Player.CurrentChapter);
        var level = ServicesHub.Instance.LevelService.CurrentLevelData ?? CreateDataForCurrentLevel(Player);
        ServicesHub.Instance.EventsService.LevelEvents.FinishLevel(new(level, isWin, mission));
    }

    static CurrentLevelData CreateDataForCurrentLevel(IPlayer player)
    {
        var chapter = Chapters.GetLocationsData(player.CurrentChapter);
        return CurrentLevelData.CreateLocation(chapter.Locations[player.CurrentLevel], 0, player.CurrentLevel, chapter.Theme);
    }

    /// Each win moves the player on; one that does not, as in an event, is the last.
    void WinUpToLastLevel()
    {
        int last = Chapters.GetAdventureLocations.Count - 1;
        while (Player.CurrentChapter < last || Player.CurrentLevel < Chapters.GetLocationsCount(last) - 1)
        {
            var before = (Player.CurrentChapter, Player.CurrentLevel);
            WinLevel();
            if (before == (Player.CurrentChapter, Player.CurrentLevel))
                return;
        }
    }

    /// What was chosen can be asked for; the level that starts is the player's own next one.
    void OnStartLevelClicked()
    {
        if (selectedRoomIndex == -1 || selectedJorney is null || selectedLocation is null)
            return;
        WasLevelSelected = IsGroupSelectionForced = true;
        ServicesHub.Instance.LevelService.SetLocation(CreateDataForCurrentLevel(Player));
        RunningGame.Services.Resolve<IStateChangeController>().SetState(EGameState.InGame);
    }
}
