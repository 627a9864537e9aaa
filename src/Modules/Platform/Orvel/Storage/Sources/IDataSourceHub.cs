namespace Modules.Orvel.Storage;

/// The sources in use, by identifier.
public interface IDataSourceHub : ICollection<IDataSource>
{
    /// Throws where there is none.
    IDataSource this[string identifier] { get; }
    /// Null where there is none.
    IDataSource? GetDataSource(string identifier);
    bool Contains(string identifier);
    bool Remove(string identifier);

    // Every source gets its turn; what they throw comes together at the end.
    void SaveAll();
    void CloseAll(bool save);
    void DeleteAll();
}
