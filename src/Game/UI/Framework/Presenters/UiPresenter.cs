using Modules.Injection;

namespace Brakkel.UI;

/// <summary>The base class of presenters that a container initialises and disposes.</summary>
public abstract class UiPresenter : IInitializable, IDisposable
{
    public virtual void Initialize() { }
    public virtual void Dispose() { }
}
