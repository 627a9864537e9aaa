namespace Brakkel.Engine;

/// <summary>The size that an element requests from the layout around it. Where a value is null, the element's content decides.</summary>
public sealed class LayoutElement : Component
{
    public float? MinWidth { get; set; }
    public float? MinHeight { get; set; }
    public float? PreferredWidth { get; set; }
    public float? PreferredHeight { get; set; }
}
