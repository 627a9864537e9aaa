namespace Modules.Tarnlet.FlowSequencer;

/// What closing a state leads to: the state that its transitions choose, or the one entered before it.
public enum StateExitType { Exit, Rollback }
