namespace Modules.Tarnlet.FlowSequencer;

/// <summary>A transition from one state to another. The setters return the transition, so that calls can be chained.</summary>
public interface ISequencerTransition
{
    /// <summary>The name by which <see cref="ISequencer.ExecuteTransition"/> finds the transition.</summary>
    string Alias { get; }
    StateExitType ExitType { get; }
    /// <summary>Null for a transition that can start from any state.</summary>
    ISequencerState? From { get; }
    ISequencerState To { get; }
    /// <summary>Whether the source's later transitions are tried when the target itself has none that can be taken.</summary>
    bool IsContinuous { get; }
    /// <summary>Whether the transition is taken without checking its predicates when no other one is possible.</summary>
    bool IsDefault { get; }
    /// <summary>The conditions for the transition. All of them must be true.</summary>
    IReadOnlyList<Func<bool>> Predicates { get; }
    int Priority { get; }
    /// <summary>Whether the source is suspended instead of left, and waits until the target closes.</summary>
    bool ShouldSuspendState { get; }
    /// <summary>The index of the view that covers the change of state, or a negative number for none.</summary>
    int TransitionViewIndex { get; }

    ISequencerTransition SetAlias(string alias);
    /// <summary>Sets how the target ends. The source can only be suspended if the target rolls back, so any other type turns that off.</summary>
    ISequencerTransition SetExitType(StateExitType exitType);
    ISequencerTransition SetIsContinuous(bool isContinuous);
    ISequencerTransition SetIsDefault(bool isDefault);
    ISequencerTransition SetPredicates(params Func<bool>[] predicates);
    ISequencerTransition AddPredicates(Func<bool> predicate);
    ISequencerTransition SetPriority(int priority);
    /// <summary>Sets whether the source is suspended. If so, the target rolls back when it closes.</summary>
    ISequencerTransition SetShouldSuspendState(bool shouldSuspend);
    ISequencerTransition SetTargetState(ISequencerState state);
    ISequencerTransition SetTransitionViewIndex(int index);
    ISequencerTransition RemoveTransitionView();
}
