using Brakkel.UI;

namespace Brakkel.Composition;

/// <summary>Asks to open a page of the main menu.</summary>
public readonly record struct SignalShowPage(MainMenuPageType MainMenuPageType);
