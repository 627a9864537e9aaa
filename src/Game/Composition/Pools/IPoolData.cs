namespace Data.Pool;

/// A data asset whose kinds of things are pooled: effects, projectiles.
public interface IPoolData
{
    /// The template of a kind.
    string GetPath(string id);
    IReadOnlyCollection<string> GetTypes { get; }
    /// So many of each kind outlast a change of room.
    int PoolCount { get; }
    string PoolName { get; }
}
