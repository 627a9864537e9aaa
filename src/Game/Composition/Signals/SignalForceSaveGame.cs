namespace Brakkel.Composition;

/// This must not wait for the next save.
public readonly record struct SignalForceSaveGame;
