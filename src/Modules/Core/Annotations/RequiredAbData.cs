namespace Modules.General;

/// Marks a field that holds values of an A/B test. Its class belongs into <see cref="RequiredAbDataStorage"/>.
[AttributeUsage(AttributeTargets.Field)]
public sealed class RequiredAbData : Attribute;
