namespace Brakkel.Composition;

/// Something that is stored has changed.
public readonly record struct SignalSaveGame;
