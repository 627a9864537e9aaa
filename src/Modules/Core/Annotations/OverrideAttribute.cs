namespace Modules.General;

/// Takes the place of what a base class declares.
[AttributeUsage(AttributeTargets.All)]
public sealed class OverrideAttribute : Attribute;
