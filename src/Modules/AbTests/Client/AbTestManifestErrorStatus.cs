namespace Modules.AbTests;

/// Why a player had to begin without the server's word.
public enum AbTestManifestErrorStatus { None, NoInternet, TimedOut, Corrupted }
