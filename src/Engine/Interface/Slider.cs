namespace Brakkel.Engine;

/// A value chosen by dragging a knob along a bar.
public sealed class Slider : Control
{
    public Listeners<float> Changed { get; } = new();
    public float Min { get; set; }
    public float Max { get; set; } = 1;
    public bool IsWhole { get; set; }
    public float Value { get; set; }
    public void SetSilently(float value) { }

    /// The image whose fill shows the value, and what rides on the end of it.
    public Image? Fill { get; set; }
    public RectTransform? Knob { get; set; }
}
