namespace Brakkel.Composition;

/// What happens between the two belongs together: the file gets all of it or nothing. Each hold ends once, with false.
public readonly record struct SignalHoldSaves(bool isHeld);
