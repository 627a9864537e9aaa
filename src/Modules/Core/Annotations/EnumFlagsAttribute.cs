namespace Modules.General;

/// Any number of an enumeration's members together.
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumFlagsAttribute : Attribute;
