using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A purse that bounces while money flies into it.</summary>
public class UIViewMoneyPanel : Component
{
    static readonly int BounceMoneyAnimation = Animator.Id("Active");

    [Bound] Animator moneyAnimator = null!;
    [Bound] public Transform TargetFlyContainer = null!, BounceRoot = null!;

    public void ShowMoneyAnimation() => moneyAnimator.SetBool(BounceMoneyAnimation, true);
    public void FinishMoneyAnimation() => moneyAnimator.SetBool(BounceMoneyAnimation, false);
}
