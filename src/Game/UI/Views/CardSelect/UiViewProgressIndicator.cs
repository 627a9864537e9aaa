using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A star for one level of a squad buff.</summary>
public class UiViewProgressIndicator : UiView
{
    static readonly int active = Animator.Id("active"), immediatelyActive = Animator.Id("immediatelyActive");

    [Bound] public Image ActiveIndicatorIcon = null!;
    [Bound] public Animator ProgressAnimator = null!;

    protected override void WhenCreated() => ActiveIndicatorIcon.SceneObject.IsActive = false;

    public void StartProgressAnimation() => Shine(active);
    public void StartImmediatelyProgress() => Shine(immediatelyActive);

    void Shine(int way)
    {
        ActiveIndicatorIcon.SceneObject.IsActive = true;
        ProgressAnimator.SetBool(way, true);
    }
}
