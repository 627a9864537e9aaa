using Brakkel.Battle.Levels;
using R3;

namespace Brakkel.Tools.DevMenu;

public interface IUaLevelSelection
{
    event Action<CurrentLevelData>? OnLevelStarted;
    Location? SelectedJorney { get; }
    /// From 0; -1 before anything was chosen.
    int SelectedRoomIndex { get; }
    bool WasLevelSelected { get; set; }
    /// From the start of a chosen level to its end.
    bool IsGroupSelectionForced { get; set; }
    Observable<Unit> OnTutorialSkipped { get; }
    Observable<Unit> OnGameplayTutorialSkipped { get; }
}
