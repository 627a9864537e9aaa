namespace Modules.General;

/// <summary>Marks a switch that is shown as a button.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ButtonAttribute : Attribute;
