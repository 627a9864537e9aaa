namespace Modules.General;

/// <summary>Marks a field that contains the name of a scene.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SceneNameAttribute : Attribute;
