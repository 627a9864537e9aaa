namespace Modules.General.HelperClasses;

public interface IRegisteredComponent
{
    /// <summary>
    /// Returns the class at which the registration ends. The component can be found by its own class and by all base classes below this one.
    /// </summary>
    Type GetRegisteredComponentBaseClassType();
}
