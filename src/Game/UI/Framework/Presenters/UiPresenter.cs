using Modules.Injection;

namespace Brakkel.UI;

/// The base of all presenters. Its container begins and ends it.
public abstract class UiPresenter : IInitializable, IDisposable
{
    public virtual void Initialize() { }
    public virtual void Dispose() { }
}
