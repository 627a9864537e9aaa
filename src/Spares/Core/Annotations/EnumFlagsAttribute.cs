namespace Modules.General;

/// <summary>Marks a field that can hold several members of an enumeration at the same time.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumFlagsAttribute : Attribute;
