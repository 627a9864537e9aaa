using Brakkel.UI;

namespace Brakkel.Composition;

/// <summary>Sent when a page of the main menu has been opened.</summary>
public readonly record struct SignalPageShowed(MainMenuPageType MainMenuPageType);
