namespace Brakkel.Composition;

/// <summary>A data asset that describes types of pooled objects, such as effects or projectiles.</summary>
public interface IPoolData
{
    /// <summary>Returns the path of a type's template.</summary>
    string GetPath(string id);
    IReadOnlyCollection<string> GetTypes { get; }
    /// <summary>The number of objects of each type that a pool keeps when the room changes.</summary>
    int PoolCount { get; }
    string PoolName { get; }
}
