namespace Brakkel.Composition;

/// <summary>Asks to save the player's data in this frame, without waiting for the next regular save.</summary>
public readonly record struct SignalForceSaveGame;
