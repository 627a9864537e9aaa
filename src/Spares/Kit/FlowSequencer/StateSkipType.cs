namespace Modules.Tarnlet.FlowSequencer;

/// <summary>
/// What happens when a state becomes current: it is entered, immediately left through its transitions, or immediately rolled back.
/// Transitions that are chosen by their predicates never lead to a state with `Skip`.
/// </summary>
public enum StateSkipType { None, Exit, Rollback, Skip }
