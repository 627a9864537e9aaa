using Newtonsoft.Json;

namespace Modules.Orvel.Storage;

/// <summary>The base class of all stored records. A record knows its data source and can save itself.</summary>
public abstract class DataModel
{
    /// <summary>The source from which the record was loaded, or null before that.</summary>
    [JsonIgnore]
    public IDataSource? DataSource { get; internal set; }

    public virtual void OnAfterLoad() { }
    public virtual void OnBeforeSave() { }

    /// <summary>Saves the record and unloads it, so that the next `Load` of its source reads it again.</summary>
    public virtual void Close() => DataSource?.Close(save: true);

    /// <summary>Saves the record. Returns false if it couldn't be written or has no source.</summary>
    public bool Save() => DataSource?.Save() ?? false;
}
