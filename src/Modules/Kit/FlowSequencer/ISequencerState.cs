namespace Modules.Tarnlet.FlowSequencer;

/// A step of a flow: a screen, a popup, or a decision. It ends itself with <see cref="CloseState"/>.
/// How ways between states are built is in <see cref="SequencerStateExtensions"/>.
public interface ISequencerState
{
    /// No two states of the program have the same, whatever their sequencer.
    int StateId { get; }
    string? StateAlias { get; set; }
    ISequencer? Sequencer { get; set; }
    List<ISequencerTransition> Transitions { get; }
    StateSkipType StateSkip { get; set; }
    /// As the transition said by which it was last entered.
    StateExitType CurrentExitType { get; set; }
    bool IsSuspended { get; }
    /// For the views that show the state; the sequencer does not read it.
    bool IsExclusiveUI { get; set; }
    /// The one built last towards this state, not the one taken last.
    ISequencerTransition? ParentsTransition { get; set; }

    event Action? OnEnterEvent, OnExitEvent, OnSuspendEvent, OnUnsuspendEvent;

    /// Runs before the state is entered, and says when it may be.
    void BeforeEnter(Action callback);
    void OnEnter();
    /// Closes whichever state is current.
    void CloseState();
    void OnExit();
    void OnSuspend();
    void OnUnsuspend();

    /// Becomes what another state was: its id, alias, sequencer and ways.
    void Copy(ISequencerState state);
}
