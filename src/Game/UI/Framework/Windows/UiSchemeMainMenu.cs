namespace Brakkel.UI;

/// The screens of the menu: tutorial, quests, event, tabs, pages, top panel, duel. Each adds itself here, in this order.
public sealed class UiSchemeMainMenu : UiSchemeBuilder;
