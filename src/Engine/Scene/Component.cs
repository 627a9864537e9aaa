namespace Brakkel.Engine;

/// One ability of a scene object. Override the callbacks that are needed; the others cost nothing.
/// Their order: created, enabled, started, stepped (with the reports of touching), updated, late updated, disabled, destroyed.
public abstract class Component : Mortal
{
    bool isOn = true;

    internal Callbacks Callbacks => callbacks ??= Callbacks.Of(GetType());
    Callbacks? callbacks;
    internal bool WasCreated, WasEnabled, WasStarted;

    public SceneObject SceneObject { get; internal set; } = null!;
    public Transform Transform => SceneObject.Transform;

    /// The component's own switch. It works only while its object is active in the scene.
    public bool IsOn
    {
        get => isOn;
        set
        {
            if (isOn == value)
                return;
            isOn = value;
            Life.Refresh(this);
        }
    }

    /// Switched on, and its object active in the scene.
    public bool IsWorking => isOn && !IsGone && SceneObject is { IsActiveInScene: true };

    /// A template has filled its fields; the object still sleeps.
    protected internal virtual void WhenFilled() { }
    /// Runs inside the call that adds the component or makes its object, or at the object's first activation.
    protected internal virtual void WhenCreated() { }
    protected internal virtual void WhenEnabled() { }
    /// Runs once, before the component's first step or update.
    protected internal virtual void WhenStarted() { }
    /// Runs before each physics step, at fixed length of game time.
    protected internal virtual void WhenStepped() { }
    protected internal virtual void WhenUpdated() { }
    protected internal virtual void WhenLateUpdated() { }
    protected internal virtual void WhenDisabled() { }
    protected internal virtual void WhenDestroyed() { }

    /// Reports of touching come after each physics step, to the object of the collider and to the one that carries its body.
    protected internal virtual void WhenTriggerEntered(Collider other) { }
    protected internal virtual void WhenTriggerStayed(Collider other) { }
    protected internal virtual void WhenTriggerLeft(Collider other) { }
    protected internal virtual void WhenCollisionEntered(Collision collision) { }

    /// The window was minimised or restored, lost or gained focus; and the program is about to end.
    protected internal virtual void WhenPaused(bool paused) { }
    protected internal virtual void WhenFocused(bool focused) { }
    protected internal virtual void WhenQuitting() { }

    public override string ToString() => SceneObject is null ? GetType().Name : $"{GetType().Name} of {SceneObject.Name}";
}
