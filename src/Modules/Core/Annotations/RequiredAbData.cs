namespace Modules.General;

/// <summary>Marks a field with A/B test data. The class of the data must be listed in <see cref="RequiredAbDataStorage"/>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class RequiredAbData : Attribute;
