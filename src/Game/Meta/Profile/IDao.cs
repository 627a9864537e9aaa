namespace Brakkel.Meta;

/// Keeps one record. It calls back before it returns, with what went wrong, if anything.
public interface IDao<T>
{
    void Save(T record, Action<bool, Exception?>? callback);
    /// Succeeds without a record when nothing was stored yet.
    void Load(Action<bool, T?, Exception?>? callback);
    void Remove();
}
