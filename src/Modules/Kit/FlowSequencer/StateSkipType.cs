namespace Modules.Tarnlet.FlowSequencer;

/// What happens to a state that becomes current: it is entered, or at once left by its transitions, or rolled back from.
/// Transitions that are chosen by their predicates never lead to one that is to be skipped.
public enum StateSkipType { None, Exit, Rollback, Skip }
