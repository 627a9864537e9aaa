namespace Modules.General;

/// <summary>Marks a field that contains the name of a sorting layer.</summary>
public sealed class SortingLayerAttribute(string propertySetter) : PropertyValueAttribute(propertySetter);
