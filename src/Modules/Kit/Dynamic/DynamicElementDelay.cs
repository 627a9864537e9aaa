namespace Modules.Tarnlet.Dynamic;

/// When an element of a <see cref="DynamicElementsSequence"/> moves.
public class DynamicElementDelay
{
    public DynamicElement animationTween = null!;
    /// Seconds.
    public float delay;
    /// Below 0 it never ends.
    public int loops;
}
