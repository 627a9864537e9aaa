namespace Modules.AbTests;

/// <summary>Why a player had to start without the server's values.</summary>
public enum AbTestManifestErrorStatus { None, NoInternet, TimedOut, Corrupted }
