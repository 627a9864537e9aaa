using Brakkel.Engine;

namespace Modules.Tarnlet.FlowSequencer;

/// <summary>The standard state. Use it by subscribing to its events, or derive other states from it.</summary>
public class SequencerState : ISequencerState
{
    static int nextStateId;

    public int StateId { get; private set; } = TakeId();
    public string? StateAlias { get; set; }
    public ISequencer? Sequencer { get; set; }
    public List<ISequencerTransition> Transitions { get; private set; } = [];
    public StateSkipType StateSkip { get; set; }
    public StateExitType CurrentExitType { get; set; }
    public bool IsSuspended { get; private set; }
    public bool IsExclusiveUI { get; set; } = true;
    public ISequencerTransition? ParentsTransition { get; set; }

    public event Action? OnEnterEvent, OnExitEvent, OnSuspendEvent, OnUnsuspendEvent;

    static int TakeId()
    {
        if (nextStateId == 0)
            StaticState.Register(static () => nextStateId = 0);
        return nextStateId++;
    }

    /// <summary>A state that must load something first can override this method and call back later.</summary>
    public virtual void BeforeEnter(Action callback) => callback();

    public virtual void OnEnter() => OnEnterEvent?.Invoke();

    public virtual void CloseState() => Sequencer?.CloseCurrentState();

    public virtual void OnExit() => OnExitEvent?.Invoke();

    public virtual void OnSuspend()
    {
        IsSuspended = true;
        OnSuspendEvent?.Invoke();
    }

    public virtual void OnUnsuspend()
    {
        IsSuspended = false;
        OnUnsuspendEvent?.Invoke();
    }

    public void Copy(ISequencerState state) =>
        (StateId, Sequencer, StateAlias, Transitions, StateSkip) = (state.StateId, state.Sequencer, state.StateAlias, state.Transitions, state.StateSkip);
}
