namespace Brakkel.Composition;

/// After each attempt to store the player's record.
public readonly record struct SignalDataStored(bool isStored);
