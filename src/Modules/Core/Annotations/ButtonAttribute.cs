namespace Modules.General;

/// A switch that is pressed like a button.
[AttributeUsage(AttributeTargets.Field)]
public sealed class ButtonAttribute : Attribute;
