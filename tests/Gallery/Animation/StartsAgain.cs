using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Sets an animator back to its beginning every few seconds, and turns a parameter on.
sealed class StartsAgain : Component
{
    public string Parameter = "";
    double next;

    protected override void WhenUpdated()
    {
        if (Clock.RealTime < next)
            return;
        next = Clock.RealTime + 4;
        var animator = this.GetComponent<Animator>();
        animator.ResetToEntry();
        if (Parameter.Length > 0)
            animator.SetBool(Parameter, true);
    }
}
