namespace Brakkel.Engine;

/// Shows how much of a list is seen, and where; its knob can be dragged.
public sealed class ScrollBar : Control
{
    public Listeners<float> Changed { get; } = new();
    public RectTransform? Knob { get; set; }
    public bool IsVertical { get; set; } = true;
    /// 0 is the start (left or bottom), 1 the end.
    public float Value { get; set; }
    /// The knob's share of the bar.
    public float Share { get; set; } = 1;
    public void SetSilently(float value) { }
}
