namespace Brakkel.Composition;

public readonly record struct SignalDataReset;
