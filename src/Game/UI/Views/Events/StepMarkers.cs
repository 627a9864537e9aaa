using Brakkel.Engine;

namespace Brakkel.UI;

static class StepMarkers
{
    /// A marker that was filled long ago does not celebrate again.
    public static void Prepare(SceneObject markerFilled, bool disableAnimation)
    {
        if (markerFilled.GetComponent<Animator>() is { } animator)
            animator.IsOn = !disableAnimation;
    }
}
