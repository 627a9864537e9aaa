using Brakkel.Engine;

namespace Modules.Tarnlet;

/// How all popups of the kit come and go. Without an animator they are simply there.
static class PopupAnimator
{
    public const string ShowTrigger = "show", HideTrigger = "hide";

    public static void Appear(this Animator? animator) => Turn(animator, HideTrigger, ShowTrigger);
    public static void Disappear(this Animator? animator) => Turn(animator, ShowTrigger, HideTrigger);

    static void Turn(Animator? animator, string former, string next)
    {
        animator.ResetTrigger(former);
        animator.SetTrigger(next);
    }
}
