using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Opens and closes a tooltip, which also closes by itself after a while.</summary>
public sealed class TooltipAnimator(Animator animator)
{
    const float OpenTime = 4;

    static readonly int ActiveParameter = Animator.Id("Active");

    bool isOn;
    Tween? tween;

    public void Toggle() => Apply(!isOn);
    public void Hide() => Apply(false);

    void Apply(bool value)
    {
        isOn = value;
        tween?.Kill();
        if (!animator.Exists() || !animator.SceneObject.IsActiveInScene)
            return;
        animator.SetBool(ActiveParameter, isOn);
        if (isOn)
            tween = Tweens.After(OpenTime, Hide, realTime: true).TiedTo(animator);
    }
}
