namespace Modules.General.Obsolete;

/// <summary>Notifies a component of a pooled object. The first two methods are also called on components of objects below it.</summary>
public interface IPoolCallback
{
    void OnCreateFromPool();
    void OnReturnToPool();
    void OnPop();
    void OnPush();
}
