namespace Modules.Tarnlet.FlowSequencer;

/// <summary>What follows when a state closes: the state that its transitions choose, or the previous state.</summary>
public enum StateExitType { Exit, Rollback }
