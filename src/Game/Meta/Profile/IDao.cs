namespace Brakkel.Meta;

/// <summary>Stores a single record. The callbacks are called before the methods return, with the exception if there was one.</summary>
public interface IDao<T>
{
    void Save(T record, Action<bool, Exception?>? callback);
    /// <summary>Succeeds with null when nothing has been saved yet.</summary>
    void Load(Action<bool, T?, Exception?>? callback);
    void Remove();
}
