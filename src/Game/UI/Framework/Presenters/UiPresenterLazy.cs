namespace Brakkel.UI;

/// <summary>The base class of presenters that are initialised and disposed by their owner instead of a container.</summary>
public abstract class UiPresenterLazy
{
    public virtual void Initialize() { }
    public virtual void Dispose() { }
}
