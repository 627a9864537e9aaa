namespace Brakkel.UI;

/// <summary>The screens of a battle: card selection, main display, pause, the three results and tutorial. Each adds itself, in this order.</summary>
public sealed class UiSchemeInGame : UiSchemeBuilder;
