using Brakkel.Core;
using Modules.General.Abstraction;

namespace Modules.Tarnlet.FlowSequencer;

/// <summary>
/// Runs the flow of a feature, which is described with <see cref="SequencerStateExtensions"/>:
/// <code>
/// var map = flow.CreateState("map");
/// var gift = flow.CreateState("gift");
/// map.GoesTo(gift, () => hasGift).GoesTo(shop);           takes the first transition whose predicates are all true
/// map.MakeTransition(offer).SetShouldSuspendState(true);  the map waits until the offer closes
/// flow.SetEntryState(map);
/// flow.Run();
/// </code>
/// </summary>
public class FlowSequencer : ISequencer
{
    /// <summary>The initial capacity of the stack.</summary>
    const int StackDepth = 50;

    /// <summary>
    /// All states that were set and not rolled back, the latest on top. Setting the current state again adds it once more, and a later rollback
    /// only removes that entry.
    /// </summary>
    readonly Stack<ISequencerState> stateStack = new(StackDepth);
    ISequencerState? entryState, currentState;

    /// <summary>The states in the order in which they were added.</summary>
    public List<ISequencerState> States { get; } = [];
    public List<ISequencerTransition> AnyStateTransitions { get; } = [];

    public event Action<ISequencerState>? OnEnterState, OnExitState;

    /// <summary>Cover and uncover the screen while the state changes. `ShowTransitionView` must call back once, when everything is covered.</summary>
    public Action<Action?, int>? ShowTransitionView { get; set; }
    public Action<Action?, int>? HideTransitionView { get; set; }

    public ISequencerState CreateState(string? alias) => CreateState<SequencerState>(alias);

    public T CreateState<T>(string? alias) where T : ISequencerState, new()
    {
        var state = new T { Sequencer = this };
        if (!string.IsNullOrEmpty(alias))
            state.StateAlias = alias;
        AddState(state);
        return state;
    }

    /// <summary>Does nothing when the state, or one with the same id, has already been added.</summary>
    public void AddState(ISequencerState state)
    {
        if (!States.Exists(s => s == state || s.StateId == state.StateId))
            States.Add(state);
    }

    public void AddStates(params ISequencerState[] states)
    {
        foreach (var state in states)
            AddState(state);
    }

    public void RemoveState(ISequencerState state) => States.Remove(state);

    public void ReplaceState(ISequencerState oldState, ISequencerState newState)
    {
        var ways = States.SelectMany(s => s.Transitions).Where(t => t.To == oldState).ToList();
        States.Remove(oldState);
        newState.Copy(oldState);
        States.Add(newState);
        foreach (var way in ways)
            way.SetTargetState(newState);
    }

    public ISequencerState? GetState(string? alias) => string.IsNullOrEmpty(alias) ? null : States.Find(s => s.StateAlias == alias);

    public List<ISequencerTransition> GetTransitionsToState(ISequencerState state) => FindTransitions(t => t.To == state);
    public List<ISequencerTransition> GetTransitionsWithAlias(string alias) => FindTransitions(t => t.Alias == alias);

    List<ISequencerTransition> FindTransitions(Func<ISequencerTransition, bool> isWanted) =>
        [.. States.SelectMany(s => s.Transitions).Concat(AnyStateTransitions).Where(isWanted)];

    public void MakeAnyStateTransition(ISequencerState state, string alias, StateExitType exitType, params Func<bool>[] predicates) =>
        AnyStateTransitions.Add(new SequencerTransition(null, state).SetAlias(alias).SetExitType(exitType).SetPredicates(predicates));

    public void MakeAnyStateTransition(ISequencerState state, string alias, params Func<bool>[] predicates) =>
        MakeAnyStateTransition(state, alias, StateExitType.Exit, predicates);

    public void SetEntryState(string alias) => SetEntryState(FindState(alias));
    public void SetEntryState(ISequencerState state) => entryState = state;

    public void Run() => SetState(entryState ?? throw new InvalidOperationException("No entry state found"));

    /// <summary>
    /// Leaves every state that was set and not rolled back, as many times as it was set, even if it has already been left.
    /// The current state remains the same.
    /// </summary>
    public void Stop()
    {
        while (stateStack.TryPop(out var state))
            state.OnExit();
    }

    public void SetState(string alias, ISequencerTransition? transition = null) => SetState(FindState(alias), transition);

    public void SetState(ISequencerState? state, ISequencerTransition? transition = null)
    {
        if (state is null)
            return;
        stateStack.Push(state);
        if (state == currentState)
            return;
        var (suspends, exitType, view) = transition is null ? (false, StateExitType.Exit, -1)
            : (transition.ShouldSuspendState, transition.ExitType, transition.TransitionViewIndex);
        if (view < 0)
            Change(null);
        else if (ShowTransitionView is null)
            Change(Uncover);
        else
            ShowTransitionView(() => Change(Uncover), view);

        void Change(Action? afterChange) => ChangeState(state, suspends, exitType, afterChange);
        void Uncover() => HideTransitionView?.Invoke(null, view);
    }

    ISequencerState FindState(string alias) => GetState(alias) ?? throw new ArgumentException($"No state for alias {alias} found");

    void ChangeState(ISequencerState state, bool suspendsCurrent, StateExitType exitType, Action? afterChange)
    {
        var old = currentState;
        if (old is { StateSkip: StateSkipType.None })
            if (suspendsCurrent)
                old.OnSuspend();
            else
            {
                OnExitState?.Invoke(old);
                old.OnExit();
            }
        CustomDebug.Log($"State: set from {old?.StateId} ({old?.StateAlias}) to {state.StateId} ('{state.StateAlias}')");
        currentState = state;
        state.CurrentExitType = exitType;
        switch (state.StateSkip)
        {
            case StateSkipType.Exit:
                ExitState();
                afterChange?.Invoke();
                break;
            case StateSkipType.Rollback:
                RollbackState();
                afterChange?.Invoke();
                break;
            case StateSkipType.None when state.IsSuspended:
                state.OnUnsuspend();
                afterChange?.Invoke();
                break;
            case StateSkipType.None:
                state.BeforeEnter(() =>
                {
                    OnEnterState?.Invoke(currentState);
                    currentState.OnEnter();
                    afterChange?.Invoke();
                });
                break;
        }
    }

    public void CloseCurrentState()
    {
        switch (currentState?.CurrentExitType)
        {
            case null: break;
            case StateExitType.Exit: ExitState(); break;
            case StateExitType.Rollback: RollbackState(); break;
            default: throw new InvalidOperationException($"Invalid Exit Type at state {currentState.StateId} - ({currentState.StateAlias})");
        }
    }

    void ExitState()
    {
        var state = currentState!;
        if (ByPriority(state).FirstOrDefault(IsPassing) is { } way)
            SetState(way.To, way);
        else if (state.Transitions.Find(t => t.IsDefault) is { } byDefault)
        {
            CustomDebug.LogError("Performing default transition");
            SetState(byDefault.To, byDefault);
        }
        else if (state.ParentsTransition is { IsContinuous: true, From: { } source } parent
            && ByPriority(source).SkipWhile(t => t != parent).Skip(1).FirstOrDefault(IsPassing) is { } next)
            SetState(next.To, next);
        else
            CustomDebug.LogError($"No suitable state found while exiting from {state.StateId}");
    }

    /// <summary>Returns the transitions in order of priority. Those with the same priority keep the order in which they were added.</summary>
    static IEnumerable<ISequencerTransition> ByPriority(ISequencerState state) => state.Transitions.OrderBy(t => t.Priority);

    static bool IsPassing(ISequencerTransition transition) =>
        transition.To.StateSkip != StateSkipType.Skip && IsOffered(transition.To) && transition.Predicates.All(static holds => holds());

    static bool IsOffered(ISequencerState state) => state is not IAdvertisingPredicated { Placement: { Length: > 0 } placement }
        || Services.AdvertisingManager?.GetPlacementSettings(placement).showAdsState != RewardedVideoShowingAdsState.None;

    void RollbackState()
    {
        if (stateStack.Count < 2)
            return;
        stateStack.Pop();
        var former = stateStack.Pop();
        SetState(former, new SequencerTransition(currentState, former).SetExitType(former.CurrentExitType));
    }

    public void ExecuteTransition(string alias)
    {
        if ((currentState?.Transitions.Find(t => t.Alias == alias) ?? AnyStateTransitions.Find(t => t.Alias == alias)) is { } way)
            SetState(way.To, way);
    }
}
