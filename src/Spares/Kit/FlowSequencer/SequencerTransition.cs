namespace Modules.Tarnlet.FlowSequencer;

public class SequencerTransition(ISequencerState? from, ISequencerState to) : ISequencerTransition
{
    const int NoView = -1;

    List<Func<bool>> predicates = [];

    public string Alias { get; private set; } = "";
    public StateExitType ExitType { get; private set; }
    public ISequencerState? From => from;
    public ISequencerState To { get; private set; } = to;
    public bool IsContinuous { get; private set; }
    public bool IsDefault { get; private set; }
    public IReadOnlyList<Func<bool>> Predicates => predicates;
    public int Priority { get; private set; } = TransitionPriority.Medium;
    public bool ShouldSuspendState { get; private set; }
    public int TransitionViewIndex { get; private set; } = NoView;

    public ISequencerTransition SetAlias(string alias)
    {
        Alias = alias;
        return this;
    }

    public ISequencerTransition SetExitType(StateExitType exitType)
    {
        ExitType = exitType;
        ShouldSuspendState &= exitType == StateExitType.Rollback;
        return this;
    }

    public ISequencerTransition SetIsContinuous(bool isContinuous)
    {
        IsContinuous = isContinuous;
        return this;
    }

    public ISequencerTransition SetIsDefault(bool isDefault)
    {
        IsDefault = isDefault;
        return this;
    }

    public ISequencerTransition SetPredicates(params Func<bool>[] predicates)
    {
        this.predicates = [.. predicates];
        return this;
    }

    public ISequencerTransition AddPredicates(Func<bool> predicate)
    {
        predicates.Add(predicate);
        return this;
    }

    public ISequencerTransition SetPriority(int priority)
    {
        Priority = priority;
        return this;
    }

    public ISequencerTransition SetShouldSuspendState(bool shouldSuspend)
    {
        ShouldSuspendState = shouldSuspend;
        if (shouldSuspend)
            ExitType = StateExitType.Rollback;
        return this;
    }

    public ISequencerTransition SetTargetState(ISequencerState state)
    {
        To = state;
        return this;
    }

    public ISequencerTransition SetTransitionViewIndex(int index)
    {
        TransitionViewIndex = index;
        return this;
    }

    public ISequencerTransition RemoveTransitionView() => SetTransitionViewIndex(NoView);
}
