namespace Brakkel.UI;

/// Tells once what a duel is.
public sealed class UiViewPvPTutorialPresenter() : HelpPagePresenter<UiViewPvPTutorial.Factory, UiViewPvPTutorial>(static view => view.BackgroundButton);
