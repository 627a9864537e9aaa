namespace Brakkel.Composition;

/// <summary>Sent after each attempt to save the player's data.</summary>
public readonly record struct SignalDataStored(bool isStored);
