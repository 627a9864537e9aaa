using R3;

namespace Brakkel.Composition;

/// Says what the game is doing: loading, showing its menu, or playing.
public interface IStateChangeController
{
    Observable<EGameState> OnEnterState { get; }
    /// Tells the state that is left; the new one stands already.
    Observable<EGameState> OnExitState { get; }
    EGameState State { get; }
    EGameState PreviousState { get; }
    /// Setting the present state again leaves and enters it.
    void SetState(EGameState newState);
}
