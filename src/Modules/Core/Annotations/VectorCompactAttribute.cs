namespace Modules.General;

/// A vector that is written on one line.
[AttributeUsage(AttributeTargets.Field)]
public sealed class VectorCompactAttribute : Attribute;
