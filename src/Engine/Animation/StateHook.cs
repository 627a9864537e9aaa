namespace Brakkel.Engine;

/// Something that happens when animators enter or leave a state. A state machine's text names the class and fills its fields;
/// each animator has its own.
public abstract class StateHook
{
    protected internal virtual void WhenEntered(Animator animator, StateInfo state) { }
    protected internal virtual void WhenLeft(Animator animator, StateInfo state) { }
}
