using Brakkel.Engine;

namespace Modules.Tarnlet;

/// <summary>Starts the animations with which the kit's popups appear and disappear. Does nothing for a popup without an animator.</summary>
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
