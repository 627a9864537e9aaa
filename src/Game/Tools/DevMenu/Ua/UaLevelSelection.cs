using Brakkel.Battle.Levels;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaLevelSelection : IUaLevelSelection
{
    readonly Subject<Unit> onTutorialSkipped = new(), onGameplayTutorialSkipped = new();
    Location? selectedJorney;
    int selectedRoomIndex = -1;

    public Location? SelectedJorney => selectedJorney;
    public int SelectedRoomIndex => selectedRoomIndex;
    public bool WasLevelSelected { get; set; }
    public bool IsGroupSelectionForced { get; set; }
    public Observable<Unit> OnTutorialSkipped => onTutorialSkipped.AsObservable();
    public Observable<Unit> OnGameplayTutorialSkipped => onGameplayTutorialSkipped.AsObservable();
}
