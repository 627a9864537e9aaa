namespace Brakkel.UI;

/// <summary>A page that explains duels to the player once.</summary>
public sealed class UiViewPvPTutorialPresenter() : HelpPagePresenter<UiViewPvPTutorial.Factory, UiViewPvPTutorial>(static view => view.BackgroundButton);
