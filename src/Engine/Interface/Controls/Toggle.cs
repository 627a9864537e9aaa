namespace Brakkel.Engine;

/// <summary>A switch that the player turns on and off.</summary>
public sealed class Toggle : Control, IPointerClicked
{
    ToggleGroup? group;
    bool isChecked;

    public Listeners<bool> Changed { get; } = new();

    /// <summary>The group in which only one toggle can be on; null for none.</summary>
    public ToggleGroup? Group
    {
        get => group;
        set
        {
            if (group == value)
                return;
            group?.Remove(this);
            group = value;
            group?.Add(this);
        }
    }

    /// <summary>The objects that are active only while the toggle is on, and only while it is off.</summary>
    public SceneObject? WhileOn { get; set; }
    public SceneObject? WhileOff { get; set; }

    public bool IsChecked { get => isChecked; set => Set(value, tells: true); }

    /// <summary>Sets the value without notifying listeners.</summary>
    public void SetSilently(bool value) => Set(value, tells: false);

    protected internal override void WhenStarted()
    {
        base.WhenStarted();
        Show();
    }

    protected internal override void WhenDestroyed() => Group = null;

    internal void Set(bool value, bool tells)
    {
        if (isChecked == value || !value && group.Exists() && !group.MayTurnOff(this))
            return;
        isChecked = value;
        Show();
        if (value && group.Exists())
            group.TurnOffOthers(this, tells);
        if (tells)
            Changed.Tell(value);
    }

    void Show()
    {
        if (WhileOn.Exists())
            WhileOn.IsActive = isChecked;
        if (WhileOff.Exists())
            WhileOff.IsActive = !isChecked;
    }

    void IPointerClicked.WhenPointerClicked(PointerEvent pointer)
    {
        if (CanBeUsed)
            IsChecked = !IsChecked;
    }
}
