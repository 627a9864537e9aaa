namespace Modules.General.HelperClasses;

public interface IRegisteredComponent
{
    /// The class above the last one under which the component can be found.
    Type GetRegisteredComponentBaseClassType();
}
