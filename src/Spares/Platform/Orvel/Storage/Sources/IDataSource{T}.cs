namespace Modules.Orvel.Storage;

public interface IDataSource<T> : IDataSource where T : DataModel
{
    new T? DataModel { get; }
}
