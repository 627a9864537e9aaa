using Brakkel.Engine;

namespace Brakkel.UI;

/// A season of the pass: a long track of steps, each with a reward for everybody and one for those who have bought it.
public class UiViewBattlePass : UiViewCanvasGroup
{
    static readonly int activated = Animator.Id("Activated");

    [Bound] Label battlePassTitle = null!, seasonText = null!, timeEndBattlePass = null!;
    [Bound] Animator showNewStep = null!;
    [Bound] ScrollList scrollRect = null!;
    [Bound] public ProgressBarView ProgressBarView = null!;
    [Bound] public Button BuyPremium = null!, ExitButton = null!, ButtonInfo = null!, BuyPremiumTicketButton = null!;
    [Bound] public UiViewBattlePassRewardCollection ProgressReward = null!;
    [Bound] public Slider BattlePassProgressBar = null!;
    [Bound] public SceneObject BattlePassPurchased = null!;

    public ScrollList ScrollRect => scrollRect;

    public void SetTime(string text) => timeEndBattlePass.Text = text;
    public void SetSeasonName(string text) => battlePassTitle.Text = text;
    public void SetSeasonNumber(string text) => seasonText.Text = text;

    public void ShowNewStep() => showNewStep.SetTrigger(activated);

    public float GetScrollRectNormalizedPosition() => scrollRect.HorizontalNormalizedPosition;
    public void SetNormalizedPosition(float position) => scrollRect.HorizontalNormalizedPosition = position;

    /// The button of the first free reward that can be taken.
    public SceneObject? GetTutorialClaim() => ProgressReward.GetItems()
        .Select(static step => step.StandartRewardContainer.TakeRewardButton.SceneObject).FirstOrDefault(static button => button.IsActiveInScene);
}
