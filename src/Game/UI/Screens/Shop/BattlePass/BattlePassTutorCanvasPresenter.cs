namespace Brakkel.UI;

/// Explains the pass on one page.
public sealed class BattlePassTutorCanvasPresenter() : HelpPagePresenter<BattlePassTutorCanvas.Factory, BattlePassTutorCanvas>(static view => view.BackgroundButton);
