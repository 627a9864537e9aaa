using R3;

namespace Brakkel.Composition;

public sealed class StateChangeController : IStateChangeController, IDisposable
{
    readonly Subject<EGameState> onEnterState = new(), onExitState = new();

    public Observable<EGameState> OnEnterState => onEnterState;
    public Observable<EGameState> OnExitState => onExitState;
    public EGameState State { get; private set; }
    public EGameState PreviousState { get; private set; }

    public void SetState(EGameState newState)
    {
        (PreviousState, State) = (State, newState);
        onExitState.OnNext(PreviousState);
        onEnterState.OnNext(State);
    }

    public void Dispose()
    {
        onEnterState.Dispose();
        onExitState.Dispose();
    }
}
