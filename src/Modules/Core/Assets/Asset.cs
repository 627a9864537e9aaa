namespace Brakkel.Core;

/// <summary>Something that is loaded when it is first needed, and that can be unloaded again.</summary>
public abstract class Asset : IDisposable
{
    public void Dispose()
    {
        Unload();
        GC.SuppressFinalize(this);
    }

    public abstract bool IsLoaded { get; }
    public abstract void Load();

    /// <summary>Calls back when the asset has been loaded or couldn't be loaded. When it was loaded before, the callback is never called.</summary>
    public abstract void LoadAsync(Action? callback);

    /// <summary>Returns whether anything was freed.</summary>
    public abstract bool Unload();

    public virtual Asset Copy() => this;
}
