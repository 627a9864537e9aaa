namespace Brakkel.Core;

/// Something that is loaded when it is first needed, and can be let go.
public abstract class Asset : IDisposable
{
    public void Dispose()
    {
        Unload();
        GC.SuppressFinalize(this);
    }

    public abstract bool IsLoaded { get; }
    public abstract void Load();

    /// Calls back when it has been loaded, or could not be; never if it was loaded before.
    public abstract void LoadAsync(Action? callback);

    /// True if it has freed anything.
    public abstract bool Unload();

    public virtual Asset Copy() => this;
}
