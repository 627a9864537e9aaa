namespace Brakkel.Engine;

/// What a task answers when it is asked how it is getting on. Inactive counts as running.
public enum TreeStatus { Inactive, Failure, Success, Running }
