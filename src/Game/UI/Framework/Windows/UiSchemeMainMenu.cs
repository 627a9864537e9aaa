namespace Brakkel.UI;

/// <summary>The screens of the menu: tabs, pages, top panel, quests, event, duel and tutorial. Each adds itself, in this order.</summary>
public sealed class UiSchemeMainMenu : UiSchemeBuilder;
