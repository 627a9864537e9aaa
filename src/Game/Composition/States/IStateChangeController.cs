using R3;

namespace Brakkel.Composition;

/// <summary>Holds and changes the state of the game: loading, in the menu or in a battle.</summary>
public interface IStateChangeController
{
    Observable<EGameState> OnEnterState { get; }
    /// <summary>Raised with the state that was left. `State` already returns the new one.</summary>
    Observable<EGameState> OnExitState { get; }
    EGameState State { get; }
    EGameState PreviousState { get; }
    /// <summary>Enters a state. Setting the current state again leaves and re-enters it.</summary>
    void SetState(EGameState newState);
}
