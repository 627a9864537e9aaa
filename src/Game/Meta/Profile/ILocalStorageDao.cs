namespace Brakkel.Meta;

/// Keeps it in a file, and the one before it too.
public interface ILocalStorageDao<T> : IDao<T>
{
    /// What was loaded last is of no use after all: its file gets another name, and the next load gives the one before it.
    void SetAside(string reason);
}
