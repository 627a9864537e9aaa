using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>Marks the settings for adverts of one format.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ModuleAttribute(AdModule adModuleType) : Attribute
{
    public AdModule AdModuleType => adModuleType;
}
