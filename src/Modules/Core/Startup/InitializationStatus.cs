namespace Brakkel.Core;

/// How the start of a service ended.
public enum InitializationStatus { None, Success, Failed, Warning, Skipped }
