namespace Brakkel.UI;

/// <summary>A page that explains the battle pass.</summary>
public sealed class BattlePassTutorCanvasPresenter() : HelpPagePresenter<BattlePassTutorCanvas.Factory, BattlePassTutorCanvas>(static view => view.BackgroundButton);
