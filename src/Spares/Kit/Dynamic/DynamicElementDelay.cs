namespace Modules.Tarnlet.Dynamic;

/// <summary>An element of a <see cref="DynamicElementsSequence"/>, and when it is animated.</summary>
public class DynamicElementDelay
{
    public DynamicElement animationTween = null!;
    /// <summary>In seconds.</summary>
    public float delay;
    /// <summary>
    /// How many times the animation is played. When this is below 0, it never ends. With 0, it is played once, but the sequence doesn't wait for it.
    /// </summary>
    public int loops;
}
