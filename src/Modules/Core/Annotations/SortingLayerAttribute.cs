namespace Modules.General;

/// The name of a sorting layer.
public sealed class SortingLayerAttribute(string propertySetter) : PropertyValueAttribute(propertySetter);
