namespace Modules.Orvel.Storage;

/// Where one record is stored, and the record itself while it is loaded.
public interface IDataSource
{
    string Identifier { get; }
    DataModel? DataModel { get; }
    Type DataModelType { get; }
    bool IsLoaded { get; }
    /// There is something to load.
    bool IsExists { get; }

    /// Where nothing can be read there is a new record.
    void Load();
    /// False if nothing is loaded, or it could not be written.
    bool Save();
    void Delete();
    /// Lets go of the record.
    void Close(bool save);
}
