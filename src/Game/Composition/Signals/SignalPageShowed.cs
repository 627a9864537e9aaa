using Brakkel.UI;

namespace Brakkel.Composition;

/// A page of the main menu is in place.
public readonly record struct SignalPageShowed(MainMenuPageType MainMenuPageType);
