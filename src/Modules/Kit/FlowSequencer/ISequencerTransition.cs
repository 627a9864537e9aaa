namespace Modules.Tarnlet.FlowSequencer;

/// One way from a state to another. The setters return the transition, so that they chain.
public interface ISequencerTransition
{
    /// By which <see cref="ISequencer.ExecuteTransition"/> finds it.
    string Alias { get; }
    StateExitType ExitType { get; }
    /// Null for a way that may be taken from any state.
    ISequencerState? From { get; }
    ISequencerState To { get; }
    /// Where the target later finds no way on, the source's later transitions are tried.
    bool IsContinuous { get; }
    /// Taken without asking, when no other can be.
    bool IsDefault { get; }
    /// All of them must hold.
    IReadOnlyList<Func<bool>> Predicates { get; }
    int Priority { get; }
    /// The source is not left but waits below the target.
    bool ShouldSuspendState { get; }
    /// What covers the change; negative for nothing.
    int TransitionViewIndex { get; }

    ISequencerTransition SetAlias(string alias);
    /// Only a way to a state that rolls back can suspend its source.
    ISequencerTransition SetExitType(StateExitType exitType);
    ISequencerTransition SetIsContinuous(bool isContinuous);
    ISequencerTransition SetIsDefault(bool isDefault);
    ISequencerTransition SetPredicates(params Func<bool>[] predicates);
    ISequencerTransition AddPredicates(Func<bool> predicate);
    ISequencerTransition SetPriority(int priority);
    /// True also lets the target roll back when it closes.
    ISequencerTransition SetShouldSuspendState(bool shouldSuspend);
    ISequencerTransition SetTargetState(ISequencerState state);
    ISequencerTransition SetTransitionViewIndex(int index);
    ISequencerTransition RemoveTransitionView();
}
