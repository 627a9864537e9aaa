namespace Brakkel.Composition;

public readonly record struct SignalAllowedPlayerInput(bool IsAllowed);
