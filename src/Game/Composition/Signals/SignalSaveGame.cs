namespace Brakkel.Composition;

/// <summary>Asks to save the player's data, because something in it has changed.</summary>
public readonly record struct SignalSaveGame;
