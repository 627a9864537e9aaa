namespace Modules.General.HelperClasses;

/// <summary>
/// Notifies a component of a pooled copy when the copy is created or destroyed. If the template's `sendPoolableActivateDeactivateMessages`
/// is set, also when an idle copy is taken from the pool (activated) or a copy is returned to it (deactivated).
/// </summary>
public interface IPoolListener
{
    void OnPoolableInstanceAwake() { }
    void OnPoolableObjectActivated() { }
    void OnPoolableObjectDeactivated() { }
    void OnPoolableInstanceDestroy() { }
}
