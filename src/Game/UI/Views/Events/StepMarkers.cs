using Brakkel.Engine;

namespace Brakkel.UI;

static class StepMarkers
{
    /// <summary>Switches the marker's animation on or off, so that a step that was reached earlier isn't celebrated again.</summary>
    public static void Prepare(SceneObject markerFilled, bool disableAnimation)
    {
        if (markerFilled.GetComponent<Animator>() is { } animator)
            animator.IsOn = !disableAnimation;
    }
}
