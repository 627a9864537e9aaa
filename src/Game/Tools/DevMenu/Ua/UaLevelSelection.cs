using Brakkel.Battle.Levels;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaLevelSelection : IUaLevelSelection
{
    readonly Subject<Unit> onTutorialSkipped = new(), onGameplayTutorialSkipped = new();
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
}
