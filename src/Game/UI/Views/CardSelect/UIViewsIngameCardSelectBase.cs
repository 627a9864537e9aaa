namespace Brakkel.UI;

/// A panel in which the player chooses cards during a battle: heroes or spells.
public class UIViewsIngameCardSelectBase : UiViewCanvasGroup;
