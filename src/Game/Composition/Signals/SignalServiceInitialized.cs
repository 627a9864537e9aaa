namespace Brakkel.Composition;

/// <summary>Sent once per run, when services and saved data are ready and the first menu or battle has begun.</summary>
public sealed record SignalServiceInitialized;
