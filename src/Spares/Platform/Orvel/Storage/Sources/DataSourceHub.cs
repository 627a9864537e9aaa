using System.Collections;
using System.Runtime.CompilerServices;

namespace Modules.Orvel.Storage;

public sealed class DataSourceHub : IDataSourceHub
{
    readonly Dictionary<string, IDataSource> dataSources = [];

    public IDataSource this[string identifier] => dataSources[identifier];
    public int Count => dataSources.Count;
    public bool IsReadOnly => false;

    public IDataSource? GetDataSource(string identifier) => dataSources.GetValueOrDefault(identifier);
    public bool Contains(string identifier) => dataSources.ContainsKey(identifier);
    public bool Remove(string identifier) => dataSources.Remove(identifier);

    public void Add(IDataSource dataSource) => dataSources.Add(dataSource.Identifier, dataSource);
    public bool Contains(IDataSource dataSource) => GetDataSource(dataSource.Identifier) == dataSource;
    public bool Remove(IDataSource dataSource) => Contains(dataSource) && Remove(dataSource.Identifier);
    public void Clear() => dataSources.Clear();
    public void CopyTo(IDataSource[] array, int arrayIndex) => dataSources.Values.CopyTo(array, arrayIndex);
    public IEnumerator<IDataSource> GetEnumerator() => dataSources.Values.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void SaveAll() => ForEach(static source => source.Save());
    public void CloseAll(bool save) => ForEach(source => source.Close(save));
    public void DeleteAll() => ForEach(static source => source.Delete());

    void ForEach(Action<IDataSource> action, [CallerMemberName] string name = "")
    {
        List<Exception> errors = [];
        foreach (var source in dataSources.Values)
            try
            {
                action(source);
            }
            catch (Exception error)
            {
                errors.Add(error);
            }
        if (errors.Count > 0)
            throw new AggregateException($"One or more exceptions occurred in method '{name}'.", errors);
    }
}
