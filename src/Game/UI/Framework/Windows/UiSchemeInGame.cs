namespace Brakkel.UI;

/// The screens of a battle: card selection, counters, pause, the three results, tutorial. Each adds itself here, in this order.
public sealed class UiSchemeInGame : UiSchemeBuilder;
