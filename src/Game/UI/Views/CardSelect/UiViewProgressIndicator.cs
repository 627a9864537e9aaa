using Brakkel.Engine;

namespace Brakkel.UI;

/// A star for one level of a squad buff.
public class UiViewProgressIndicator : UiView
{
    static readonly int active = Animator.Id("active"), immediatelyActive = Animator.Id("immediatelyActive");

    [Bound] public Image ActiveIndicatorIcon = null!;
    [Bound] public Animator ProgressAnimator = null!;

    public void StartProgressAnimation() => ProgressAnimator.SetBool(active, true);
    public void StartImmediatelyProgress() => ProgressAnimator.SetBool(immediatelyActive, true);
}
