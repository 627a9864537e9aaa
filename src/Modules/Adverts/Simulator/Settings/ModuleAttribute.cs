using Modules.General.Abstraction;

namespace Brakkel.Ads;

/// The settings of adverts of one form.
[AttributeUsage(AttributeTargets.Field)]
public sealed class ModuleAttribute(AdModule adModuleType) : Attribute
{
    public AdModule AdModuleType => adModuleType;
}
