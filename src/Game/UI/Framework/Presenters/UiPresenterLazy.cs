namespace Brakkel.UI;

/// The base of presenters that no container begins and ends.
public abstract class UiPresenterLazy
{
    public virtual void Initialize() { }
    public virtual void Dispose() { }
}
