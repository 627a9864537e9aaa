namespace Brakkel.Engine;

/// What an element asks of the layout around it; what is null is left to its content.
public sealed class LayoutElement : Component
{
    public float? MinWidth { get; set; }
    public float? MinHeight { get; set; }
    public float? PreferredWidth { get; set; }
    public float? PreferredHeight { get; set; }
    /// Its share of the room that is left over.
    public float FlexibleWidth { get; set; }
    public float FlexibleHeight { get; set; }
    /// The layout passes over it.
    public bool IsIgnored { get; set; }
}
