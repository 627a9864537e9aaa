namespace Brakkel.Core;

/// <summary>How the start of a service ended.</summary>
public enum InitializationStatus { None, Success, Failed, Warning, Skipped }
