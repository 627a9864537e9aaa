namespace Modules.General.HelperClasses;

/// What a component of a pooled copy may want to hear.
public interface IPoolListener
{
    void OnPoolableInstanceAwake() { }
    void OnPoolableObjectActivated() { }
    void OnPoolableObjectDeactivated() { }
    void OnPoolableInstanceDestroy() { }
}
