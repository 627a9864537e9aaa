namespace Modules.General;

/// <summary>Marks a vector that is shown on one line.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class VectorCompactAttribute : Attribute;
