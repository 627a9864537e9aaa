using Modules.General.Abstraction;

namespace Modules.Adverts;

/// The settings of adverts of one form.
[AttributeUsage(AttributeTargets.Field)]
public sealed class ModuleAttribute(AdModule adModuleType) : Attribute
{
    public AdModule AdModuleType => adModuleType;
}
