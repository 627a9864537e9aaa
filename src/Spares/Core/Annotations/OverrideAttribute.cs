namespace Modules.General;

/// <summary>Marks something that replaces a declaration of the base class.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class OverrideAttribute : Attribute;
