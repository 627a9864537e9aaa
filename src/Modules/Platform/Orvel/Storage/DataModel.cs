using Newtonsoft.Json;

namespace Modules.Orvel.Storage;

/// The base of every stored record. It knows where it came from and can save itself.
public abstract class DataModel
{
    /// Set once it is loaded.
    [JsonIgnore]
    public IDataSource? DataSource { get; internal set; }

    public virtual void OnAfterLoad() { }
    public virtual void OnBeforeSave() { }

    /// Saves it; the next reader loads it anew.
    public virtual void Close() => DataSource?.Close(save: true);

    /// False if it could not be written, or has no source.
    public bool Save() => DataSource?.Save() ?? false;
}
