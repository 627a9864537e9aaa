using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Restarts an animator every few seconds, and switches a parameter on.</summary>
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
