namespace Brakkel.Composition;

/// <summary>Sent when no screen has handled the back button.</summary>
public readonly record struct SignalHandleBackButtonFallback;
