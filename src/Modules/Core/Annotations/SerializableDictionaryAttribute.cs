namespace Modules.General;

/// Edited as a table of keys and values.
[AttributeUsage(AttributeTargets.Field)]
public sealed class SerializableDictionaryAttribute : Attribute;
