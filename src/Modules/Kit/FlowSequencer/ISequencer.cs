namespace Modules.Tarnlet.FlowSequencer;

/// Leads through screens, popups and decisions: one state is current; when it closes itself, its transitions say what follows.
public interface ISequencer
{
    event Action<ISequencerState>? OnEnterState, OnExitState;

    void CloseCurrentState();

    ISequencerState CreateState(string? alias);
    T CreateState<T>(string? alias) where T : ISequencerState, new();

    /// Takes a way of the current state, or one from any state, by its alias and without asking its predicates.
    void ExecuteTransition(string alias);

    ISequencerState? GetState(string? alias);
    List<ISequencerTransition> GetTransitionsToState(ISequencerState state);
    List<ISequencerTransition> GetTransitionsWithAlias(string alias);

    void MakeAnyStateTransition(ISequencerState state, string alias, StateExitType exitType, params Func<bool>[] predicates);
    void MakeAnyStateTransition(ISequencerState state, string alias, params Func<bool>[] predicates);

    void RemoveState(ISequencerState state);
    /// Ways from any state still lead to the old one.
    void ReplaceState(ISequencerState oldState, ISequencerState newState);

    void Run();
    void Stop();

    void SetEntryState(string alias);
    void SetEntryState(ISequencerState state);
    void SetState(string alias, ISequencerTransition? transition = null);
    void SetState(ISequencerState? state, ISequencerTransition? transition = null);
}
