using Brakkel.Battle.Levels;
using R3;

namespace Brakkel.Tools.DevMenu;

public interface IUaLevelSelection
{
    event Action<CurrentLevelData>? OnLevelStarted;
    Location? SelectedJorney { get; }
    /// <summary>The index of the room, counted from 0, or -1 until the menu has been filled.</summary>
    int SelectedRoomIndex { get; }
    bool WasLevelSelected { get; set; }
    /// <summary>True from the start of a level that was selected in the menu until its end.</summary>
    bool IsGroupSelectionForced { get; set; }
    Observable<Unit> OnTutorialSkipped { get; }
    Observable<Unit> OnGameplayTutorialSkipped { get; }
}
