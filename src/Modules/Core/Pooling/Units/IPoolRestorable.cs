namespace Modules.General.Pool;

/// A component that makes itself as new when its object returns to the pool.
public interface IPoolRestorable
{
    void Restore();
}
