namespace Modules.Orvel.Storage;

/// <summary>The place where a record is stored, and the record itself while it is loaded.</summary>
public interface IDataSource
{
    string Identifier { get; }
    DataModel? DataModel { get; }
    Type DataModelType { get; }
    bool IsLoaded { get; }
    /// <summary>Whether there is stored data that can be loaded.</summary>
    bool IsExists { get; }

    /// <summary>Loads the record. Creates a new one if nothing can be read.</summary>
    void Load();
    /// <summary>Saves the record. Returns false if none is loaded or it couldn't be written.</summary>
    bool Save();
    void Delete();
    /// <summary>Unloads the record, and saves it before if `save` is true.</summary>
    void Close(bool save);
}
