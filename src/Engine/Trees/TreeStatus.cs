namespace Brakkel.Engine;

/// <summary>The result of a tick. Inactive counts as running.</summary>
public enum TreeStatus { Inactive, Failure, Success, Running }
