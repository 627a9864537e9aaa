namespace Brakkel.Engine;

/// <summary>Lets the player choose a value by pressing a bar or dragging along it. Without a knob, it only shows the value.</summary>
public sealed class Slider : Control, IDragged
{
    float min, max = 1, value;
    bool isWhole;

    public Listeners<float> Changed { get; } = new();

    public float Min { get => min; set => SetRange(value, max); }
    public float Max { get => max; set => SetRange(min, value); }

    /// <summary>Whether the value is always a whole number.</summary>
    public bool IsWhole
    {
        get => isWhole;
        set
        {
            isWhole = value;
            Set(this.value, tells: true);
        }
    }

    public float Value { get => value; set => Set(value, tells: true); }

    /// <summary>Sets the value without notifying listeners.</summary>
    public void SetSilently(float value) => Set(value, tells: false);

    /// <summary>Sets both ends at once. If the value lies outside, it is moved to the nearer end.</summary>
    public void SetRange(float from, float to)
    {
        (min, max) = (from, to);
        Set(value, tells: true);
    }

    /// <summary>The image whose fill amount shows the value.</summary>
    public Image? Fill { get; set; }

    /// <summary>The part that can be dragged. It slides along its parent's width; null for a slider that only shows the value.</summary>
    public RectTransform? Knob { get; set; }

    /// <summary>The value as a share of its range.</summary>
    public float Share => max > min ? (value - min) / (max - min) : 0;

    internal override bool Feels => IsInteractable && Knob.Exists();

    protected internal override void WhenCreated()
    {
        if (max < min)
            throw new InvalidOperationException($"{this} goes from {min} to {max}, which is less.");
    }

    protected internal override void WhenStarted()
    {
        base.WhenStarted();
        Show();
    }

    private protected override void WhenGrasped(PointerEvent pointer) => Follow(pointer);

    void IDragged.WhenDragged(PointerEvent pointer)
    {
        if (IsPressed && CanBeUsed)
            Follow(pointer);
    }

    void Follow(PointerEvent pointer)
    {
        var track = TrackOf(Knob);
        if (track.FromWindow(pointer.Position) is { } at && track.Rect is { Width: > 0 } room)
            Value = min + (max - min) * Math.Clamp((at.X - room.X) / room.Width, 0, 1);
    }

    void Set(float wanted, bool tells)
    {
        if (float.IsNaN(wanted))
            return;
        if (isWhole)
            wanted = MathF.Round(wanted);
        wanted = Math.Max(min, Math.Min(max, wanted));
        bool isNew = wanted != value;
        value = wanted;
        Show();
        if (isNew && tells)
            Changed.Tell(value);
    }

    void Show()
    {
        if (Fill.Exists())
            Fill.FillAmount = Share;
        if (!Knob.Exists())
            return;
        Knob.AnchorMin = Knob.AnchorMin with { X = Share };
        Knob.AnchorMax = Knob.AnchorMax with { X = Share };
    }
}
