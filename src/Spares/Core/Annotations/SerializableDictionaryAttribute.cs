namespace Modules.General;

/// <summary>Marks a field that is edited as a table of keys and values.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SerializableDictionaryAttribute : Attribute;
