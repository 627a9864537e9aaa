namespace Brakkel.Meta;

/// Keeps it in a file.
public interface ILocalStorageDao<T> : IDao<T>;
