using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The battle pass of a season: a long track of steps, each with a free reward and a premium one.</summary>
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

    /// <summary>Returns the button of the first free reward that can be claimed, or null when there is none.</summary>
    public SceneObject? GetTutorialClaim() => ProgressReward.GetItems()
        .Select(static step => step.StandartRewardContainer.TakeRewardButton.SceneObject).FirstOrDefault(static button => button.IsActiveInScene);
}
