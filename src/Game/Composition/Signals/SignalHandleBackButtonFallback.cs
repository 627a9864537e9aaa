namespace Brakkel.Composition;

/// No screen took the back button.
public readonly record struct SignalHandleBackButtonFallback;
