namespace Modules.General.Obsolete;

/// The first two also reach components below the pooled object.
public interface IPoolCallback
{
    void OnCreateFromPool();
    void OnReturnToPool();
    void OnPop();
    void OnPush();
}
