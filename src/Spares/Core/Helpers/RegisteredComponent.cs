using Brakkel.Engine;

namespace Modules.General.HelperClasses;

/// <summary>
/// The base of components that can be found by their class, or by one of its base classes, as long as they exist.
/// Subclasses that override the creation or destruction callback must call the base method first.
/// </summary>
public abstract class RegisteredComponent : Component, IRegisteredComponent
{
    bool isRegistered, isUnregistered;

    public virtual Type GetRegisteredComponentBaseClassType() => typeof(RegisteredComponent);

    protected override void WhenCreated()
    {
        if (isRegistered)
        {
            CustomDebug.LogWarning($"{SceneObject.Name} is registered already.");
            return;
        }
        RegisteredComponentController.Register(this);
        isRegistered = true;
    }

    protected override void WhenDestroyed()
    {
        if (!isRegistered || isUnregistered)
        {
            CustomDebug.LogWarning($"{SceneObject.Name} cannot be unregistered. isRegistered:{isRegistered} isUnregistered:{isUnregistered}");
            return;
        }
        RegisteredComponentController.Unregister(this);
        isUnregistered = true;
    }
}
