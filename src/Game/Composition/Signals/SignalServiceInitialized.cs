namespace Brakkel.Composition;

/// Once a run, when services and save data stand and the first menu or battle has begun.
public sealed record SignalServiceInitialized;
